/*
 * Draws one job that goes on, with its months and a button-like label; the whole row takes the
 * press. A press hands the job to the callback, records that the picker is shown and hides the row
 * through its own state, so the list it came from need not change for that.
 */
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { WorkExp } from '@/core/member/WorkExp'
import { toDate } from '@/core/util/months'

export type PopupPing = (event: string, fields: { ping_type: string }) => void

/**
 * Shared with the popup: its showing and the press on a row go out under one name and differ in
 * ping_type.
 */
export const popupEvent = 'edit_work_exp.so_far_exp_popup.all.show'

interface Props {
  exp: WorkExp
  style?: StyleProp<ViewStyle>
  ping: PopupPing
  callback: (exp: WorkExp) => void
}

const { Row, Frame, Logo, Texts, Company, Position, Dates, End, SetEnd, SetEndText } = makeParts((tokens, isDark) => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 }),
  Frame: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    borderWidth: 0.5,
    borderRadius: 4.8,
    borderColor: tokens['common-border'],
    overflow: 'hidden',
  }),
  Logo: netImage({ width: 24, height: 24 }),
  Texts: view({ flex: 1, gap: 2 }),
  Company: text({ fontSize: 15, fontWeight: '500', color: tokens['common-primary'] }),
  Position: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Dates: text({ fontSize: 13, color: tokens['common-secondary'] }),
  End: text({ color: isDark ? '#FF9A3D' : '#FF7A00' }),
  SetEnd: view({
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: isDark ? tokens['common-main'] : '#383A4C',
  }),
  SetEndText: text({ fontSize: 12, fontWeight: '500', color: tokens['common-text-white'] }),
}))

/**
 * Turns 2021-03 into 2021年3月, where Number drops the leading zero. A year alone gives 2021年, and a
 * missing date an empty text. Text without a dash is taken for a year, which is why the row
 * compares the end with toDate before it calls this.
 */
const monthText = (date = '') => {
  const [year, month] = date.split('-')
  return [year && `${year}年`, month && `${Number(month)}月`].filter(Boolean).join('')
}

/** A job that still goes on. Once pressed it is gone from the list. */
export function SoFarExpRow({ exp, style, ping, callback }: Props) {
  const [isPressed, press] = useState(false)
  const { tokens } = useTheme()
  // Nothing sets the state back, so the row stays away until it is mounted anew. The return has to
  // follow the hooks.
  if (isPressed) return null
  const { company, position, start_date, end_date } = exp
  // An empty logo counts as none: the next source is tried, and after both the building icon is
  // drawn.
  const logo = exp.company_info?.logo || exp.clogo
  const onPress = () => {
    callback(exp)
    ping(popupEvent, { ping_type: 'show_picker' })
    press(true)
  }
  return (
    <Row activeOpacity={0.6} onPress={onPress} style={style}>
      <Frame>
        {logo ? (
          <Logo source={{ uri: logo }} />
        ) : (
          <IconPicture kind="building" size={16} color={tokens['common-tertiary']} />
        )}
      </Frame>
      <Texts>
        <Company numberOfLines={1}>{company}</Company>
        <Position numberOfLines={1}>{position}</Position>
        <Dates>
          {monthText(start_date)}-<End>{!end_date || end_date === toDate ? toDate : monthText(end_date)}</End>
        </Dates>
      </Texts>
      <SetEnd>
        <SetEndText>设置结束时间</SetEndText>
      </SetEnd>
    </Row>
  )
}
