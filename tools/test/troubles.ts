/** What `npm test -- --late-host` and `--slow-app` make harder. One file: `TROUBLE=late-host npx vitest run <file>`. */
const { TROUBLE } = process.env

export const isHostLate = TROUBLE === 'late-host'
export const isAppSlow = TROUBLE === 'slow-app'
