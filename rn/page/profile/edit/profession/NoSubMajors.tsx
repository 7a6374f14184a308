import { useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import { oneTimeRunner } from '@/core/util/oneTimeRunner'
import nothing from '@/resource/kit/state/nothing.png'

interface Props {
  /** Stands alone, in the place of all else. */
  message?: string
  direction?: string
  onSearch: () => void
}

const { Column, Picture, Line, Direction, Action } = makeParts(tokens => ({
  Column: view({ flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32, paddingBottom: 80 }),
  Picture: image({ width: 138, height: 95, marginBottom: 16 }),
  Line: text({ fontSize: 16, lineHeight: 26, textAlign: 'center', color: tokens['common-primary'] }),
  Direction: text({ color: tokens['common-blue'] }),
  Action: view({ marginTop: 28 }),
}))

const recordNoTags = () => ping({ event_name: 'can_talk_profile', pingType: 'renderNoTags' })

/** Says that the direction of a job has no finer ones, and leads on to open positions. */
export function NoSubMajors({ message, direction, onSearch }: Props) {
  useEffect(() => oneTimeRunner(recordNoTags), [])
  return (
    <Column>
      <Picture source={nothing} resizeMode="contain" />
      {message ? (
        <Line>{message}</Line>
      ) : (
        <>
          <Line>
            你当前的方向为<Direction>“{direction}”</Direction>
          </Line>
          <Line>暂无可选择的细分方向</Line>
          <Action>
            <Button type="button_l_exact_blue_round" onClick={onSearch}>
              查看在招职位
            </Button>
          </Action>
        </>
      )}
    </Column>
  )
}
