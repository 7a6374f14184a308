/*
 * Shows a page that asks for the hunting state, with a list of options and a button to go on
 * without an answer. A chosen option goes through useHuntStateChoice, which is given the request
 * that stores it and onDone to call once it is saved. The button calls onDone directly and stores
 * nothing. In both cases the page does not hide itself: the caller has to replace it.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import type { HuntStateOption } from '@/page/job/hunting/HuntStateOption'
import { HuntStateOptions } from '@/page/job/hunting/HuntStateOptions'
import { useHuntStateChoice } from '@/page/job/hunting/useHuntStateChoice'
import { saveHuntState } from '@/page/job/huntingPreferenceApi'

interface Props {
  options: readonly HuntStateOption[]
  /** The member has chosen, or does not want to. */
  onDone: () => void
}

const { Page, Title, Words } = makeParts(tokens => ({
  Page: scrollView({ flex: 1, padding: 24, backgroundColor: tokens['bg-card'] }),
  Title: text({ marginTop: 24, fontSize: 22, fontWeight: '600', lineHeight: 30, color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, marginBottom: 24, fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
}))

/** Asks how open the member is for other work, before the first jobs show. */
export function HuntStateGuidePage({ options, onDone }: Props) {
  // The option calls its value val while the request expects value, hence the renaming. As long as
  // chosenId is null or undefined, the list is given 0 as its selection.
  const { isSending, chosenId, choose } = useHuntStateChoice({
    save: ({ id, val }) => saveHuntState({ id, value: val }),
    onSaved: onDone,
  })
  return (
    <Settling>
      <Page>
        <Title accessibilityRole="header">最近是否关注新机会？</Title>
        <Words>选择后为你推荐合适的职位，随时可以修改</Words>
        <HuntStateOptions options={options} selectionStateId={chosenId ?? 0} onChoose={choose} />
        <Button type="button_m_exact_white_round" style={below} sending={isSending} onClick={onDone}>
          先看看职位
        </Button>
      </Page>
    </Settling>
  )
}

/**
 * Declared below the component that uses it, which works because it is read at render, after the
 * module has loaded.
 */
const below = { alignSelf: 'center', marginTop: 24 } as const
