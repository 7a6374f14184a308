import { compact } from 'es-toolkit'
import { plainRunText } from '@/components/richText/markup/plainRunText'

interface ListedUser {
  username?: string | null
  custom_title?: string | null
  position?: {
    /** Company and position. */
    compos?: string | null
    color?: string | null
    judge?: number | string
    position_judge?: number | string
  } | null
}

interface Options {
  user?: ListedUser | null
  users?: (ListedUser | null | undefined)[] | null
  cnt?: number
}

const primary = '#15161F'

/** The marked line for one member, or for the first of many. */
export function generatePositionDref({ user, users, cnt = 0 }: Options) {
  const listed = compact(users ?? [])
  if (cnt > 1) {
    const names = listed.map(({ username }) => plainRunText(username)).filter(Boolean)
    if (names.length === 0) return ''
    return `${bold(names.join('、'))}<dref t=2  f=14 cs=${primary}>等${cnt}人</dref>`
  }

  const { username, custom_title, position } = user ?? listed[0] ?? {}
  const name = plainRunText(username)
  if (!name) return ''

  // It is written without quotes: one that would end there, or bring attributes along, is none.
  const color = /^[^\s"'<>=]+$/.test(position?.color ?? '') ? position?.color : primary
  const title = plainRunText(custom_title)
  if (title) return `${bold(name)} <dref t=2 f=12 cs=${color}>${title}</dref>`

  const compos = plainRunText(position?.compos)
  if (!compos) return bold(name)
  const marks = `judge=${Number(position?.judge) || 0} position_judge=${Number(position?.position_judge) || 0}`
  return `${bold(name)} <dref t=2 ${marks} f=12 cs=${color}>${compos}</dref>`
}

const bold = (text: string) => `<dref t=2 bf=14 cs=${primary}>${text}</dref>`
