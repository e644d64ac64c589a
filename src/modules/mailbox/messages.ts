import type { ById } from '#model/LoginSnapshot.ts'

declare module '#types' {
  interface Messages {
    /** The whole mailbox. */
    11001: { ask: object; answer: { mails: ById<MailRecord> } }
    /** A mail was opened. */
    11002: { ask: { mailId: number }; answer: object }
    /** Deletes one mail, or all normal ones that are done; both answer the whole mailbox. */
    11003: { ask: { mailId: number }; answer: { mails: ById<MailRecord> } }
    11004: { ask: object; answer: { mails: ById<MailRecord> } }
    /** Claims the attachment of one mail, or those of all normal ones; both answer the changed records. */
    11005: { ask: { mailId: number }; answer: { mail: MailRecord } }
    11006: { ask: object; answer: { mails: ById<MailRecord> | MailRecord[] } }
  }
}

export const E_MAIL_TYPE = { NORMAL: 0, IMPORTANT: 1 } as const

export interface MailRecord {
  mailId: number
  /** One of `E_MAIL_TYPE`; any other value counts as normal. */
  mailType: number
  mailTitle: string
  /** Rich text. */
  mailText: string
  sendName: string
  /** When it was sent, in milliseconds. */
  time: number
  /** The attachment as "item:count&item:count"; empty for none. */
  reward: string
  isRead: boolean
  /** The attachment is claimed; of a mail without one, that it was read. */
  isRecv: boolean
  configId: number
}
