import { MinimalReporter, type Reporter } from 'vitest/node'

type End = Parameters<NonNullable<Reporter['onTestRunEnd']>>

/** Prints what fails, and one closing line with the counts. */
export class Summary extends MinimalReporter {
  override reportTestSummary(): void {}

  override onTestRunEnd(...[files, errors, reason]: End): void {
    super.onTestRunEnd(files, errors, reason)
    const count = { passed: 0, failed: errors.length, skipped: 0, pending: 0 }
    for (const file of files) {
      const failed = count.failed
      for (const test of file.children.allTests()) count[test.result().state]++
      // A file that fails outside its tests, for example by an import.
      if (file.state() === 'failed' && count.failed === failed) count.failed++
    }
    const skipped = count.skipped ? `, ${count.skipped} skipped` : ''
    console.log(`${count.passed} passed, ${count.failed} failed${skipped}`)
  }
}
