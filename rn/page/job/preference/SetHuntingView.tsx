/*
 * Lays out the form for a member's hunting preference: a scrolling body with the wishes, and below
 * it a foot with the save button. It keeps no state of its own, so loading, sending and the chosen
 * values come in as props and taps go back through the handlers. While `isLoading` holds, grey
 * bars stand in for `items` and saving is disabled. The row for the state of the search appears
 * only when there is a handler for it.
 */
import type { ReactNode } from 'react'
import { Button } from '@/components/button/Button'
import { EntryIcon } from '@/components/icon/EntryIcon'
import { CardPanel } from '@/components/layout/CardPanel'
import { Item } from '@/components/layout/Item'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import { HuntingInfoForms } from '@/page/job/preference/HuntingInfoForms'

interface Props {
  isLoading: boolean
  /** The rows of what the member looks for. */
  items: ReactNode
  /** The state of the search. Without a handler it is not asked for. */
  huntState?: string
  onState?: () => void
  isSending: boolean
  onSave: () => void
}

/**
 * `Foot` is a sibling of `Scroll`, so the save button stays in view while the wishes scroll.
 * `known` on `StateText` switches the colour from that of a prompt to that of a real value.
 */
const { Scroll, StateName, State, StateText, Waiting, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1, paddingVertical: 12, paddingHorizontal: 12 }),
  StateName: text({ flex: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  State: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  StateText: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-tertiary'] },
    { known: { color: tokens['common-primary'] } },
  ),
  Waiting: view({ gap: 12, padding: 16, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Foot: view({ paddingTop: 12, paddingHorizontal: 16, paddingBottom: 24, backgroundColor: tokens['bg-card'] }),
}))

const belowItems = { marginTop: 12 }

/**
 * These serve only as keys for the four loading bars and are not shown, so they merely have to
 * differ from each other.
 */
const rows = ['职位', '城市', '薪资', '行业']

/** What work a member looks for, and how much. */
export function SetHuntingView({ isLoading, items, huntState, onState, isSending, onSave }: Props) {
  // The hook has to run on each render, even when the row is absent, which is why a missing
  // `onState` is handled inside the callback.
  const chooseState = useTapOnce(() => onState?.())
  // The state row is drawn during loading too. Without a `huntState` its text stays blank until
  // loading ends and only then turns into the prompt; an empty string counts as no state.
  return (
    <>
      <Scroll>
        {isLoading ? (
          <Waiting aria-busy>
            {rows.map(row => (
              <HuntingInfoForms key={row} height={40} />
            ))}
          </Waiting>
        ) : (
          items
        )}
        {onState ? (
          <CardPanel style={belowItems}>
            <Item
              renderTitle={<StateName>求职状态</StateName>}
              renderOperation={
                <State>
                  <StateText known={Boolean(huntState)}>{huntState || (isLoading ? '' : '请选择求职意向')}</StateText>
                  <EntryIcon />
                </State>
              }
              activeOpacity={0.6}
              onPress={chooseState}
            />
          </CardPanel>
        ) : null}
      </Scroll>
      <Foot>
        <Button type="button_xl_block_blue_round" disabled={isLoading} sending={isSending} onClick={onSave}>
          保存
        </Button>
      </Foot>
    </>
  )
}
