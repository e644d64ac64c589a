export { taskRows as rows } from './tasks.ts'
