/*
 * Offers a button for each kind of reply and notes what came of it. The buttons are built from
 * `cases`, so an entry added there gets its button without further code.
 */
import { useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_get } from '@/core/request/kel_get'
import { CheckCard } from './CheckCard'

/** The demo API has a path for each way in which a reply can be. */
const cases = {
  正常: 'ok',
  被拒绝: 'refused',
  登录过期: '20002',
  '登录过期 20001': '20001',
  需要验证码: '429',
  '需要验证码 30000': '30000',
  旧格式: 'code',
  '不是 JSON': 'page',
  '11 秒后回复': 'late',
}

export function RequestChecks() {
  const [lines, setLines] = useState<string[]>([])
  // The newest line comes first and a fourth pushes out the oldest. The function form matters
  // because replies may come in any order, and none may overwrite another's line.
  const note = (line: string) => setLines(before => [line, ...before].slice(0, 3))

  const ask = async (title: string, name: string) => {
    try {
      const { greeting } = await kel_get<{ greeting?: string }>(`check/${name}`, null, AppConfig.online_url)
      note(`${title}：${greeting}`)
    } catch (error) {
      // The app's own handler gets the error first, then the card notes its message.
      toast_error_handler(error)
      note(`${title}：${(error as { message: string }).message}`)
    }
  }

  const buttons = Object.entries(cases).map(([title, name]) => [title, () => ask(title, name)])
  return <CheckCard title="请求" lines={lines} buttons={Object.fromEntries(buttons)} />
}
