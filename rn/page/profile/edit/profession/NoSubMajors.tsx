/*
 * Fills the page when there is no finer direction to choose. With a message it shows that alone;
 * otherwise it names the direction, offers the search for jobs, and adds a retry when it is given
 * one. On appearing it reports itself through record, by way of oneTimeRunner.
 */
import { useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { oneTimeRunner } from '@/core/util/oneTimeRunner'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import nothing from '@/resource/kit/state/nothing.png'

interface Props {
  /** Stands alone, in the place of all else. */
  message?: string
  direction?: string
  record: (event_name: string, fields: object) => void
  onSearch: () => void
  /** They could not be loaded. */
  onRetry?: () => void
}

const { Column, Picture, Line, Direction, Action } = makeParts(tokens => ({
  Column: view({ flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32, paddingBottom: 80 }),
  Picture: image({ width: 138, height: 95, marginBottom: 16 }),
  Line: text({ fontSize: 16, lineHeight: 26, textAlign: 'center', color: tokens['common-primary'] }),
  Direction: text({ color: tokens['common-blue'] }),
  Action: view({ gap: 12, marginTop: 28 }),
}))

/** Says that the direction of a job has no finer ones, and leads on to open positions. */
export function NoSubMajors({ message, direction, record, onSearch, onRetry }: Props) {
  // The parent makes a new record function at each render. Taken through useEffectEvent it need
  // not be a dependency, so the effect does not run again with each of them.
  const recordNoTags = useEffectEvent(() => record('can_talk_profile', { pingType: 'renderNoTags' }))
  useEffect(() => {
    oneTimeRunner(function renderNoTags() {
      recordNoTags()
    })
  }, [])
  // A message wins over everything else: onSearch and onRetry are then not drawn, even if they
  // were handed over. An empty message counts as none.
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
            {onRetry ? (
              <Button type="button_l_exact_gray_round" onClick={onRetry}>
                加载失败，点击重试
              </Button>
            ) : null}
            <Button type="button_l_exact_blue_round" onClick={onSearch}>
              查看在招职位
            </Button>
          </Action>
        </>
      )}
    </Column>
  )
}
