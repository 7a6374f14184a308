/*
 * Picks the words for a person's last visit and shows them in a small label. The choice is a
 * function of its own, so it can be used without drawing anything.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { transform_2 } from '@/page/network/open/activityTexts'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

type Times = Pick<ContactCardData, 'login_time' | 'login_time_type' | 'login_time_text' | 'name_after_active_time'>

const { Label } = makeParts((tokens, isDark) => ({
  Label: text({
    marginLeft: 5,
    fontSize: 12,
    fontWeight: 'normal',
    lineHeight: 24,
    color: isDark ? tokens['vip-text'] : '#956935',
  }),
}))

/** When a person was here last, in words. */
export function loginTimeText({ login_time = 0, login_time_type = '0', ...texts }: Times) {
  const { login_time_text, name_after_active_time } = texts
  if (login_time_text) return login_time_text
  // Needs both a time and a type other than '0'. Once both are there, the result of transform_2
  // stands even if it is null; name_after_active_time does not step in.
  return login_time !== 0 && login_time_type !== '0' ? transform_2(login_time, login_time_type) : name_after_active_time
}

export function LoginTimeLabel({ style, ...times }: Times & { style?: StyleProp<TextStyle> }) {
  // Null, undefined and an empty text all leave out the label with its margin.
  const words = loginTimeText(times)
  return words ? (
    <Label numberOfLines={1} style={style}>
      {words}
    </Label>
  ) : null
}
