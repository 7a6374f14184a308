/*
 * Asks one question in a floating panel, with two answers and a cross to close it. An answer goes
 * through useSending to onChoose as 0 or 1. The panel does not hide itself: its parent has to take
 * it away.
 */
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { Floating } from '@/page/content/article/blocks/Floating'

interface Props {
  /** 1 recommends the article, 0 does the opposite. */
  onChoose: (choice: number) => Promise<unknown>
  /**
   * Called by the cross alone. An answer does not call it, so a parent that wants the panel gone
   * after a choice does that in onChoose.
   */
  onClose: () => void
}

const { Question, Answers, Close } = makeParts(tokens => ({
  Question: text({ flex: 1, fontSize: 13, color: tokens['common-primary'] }),
  Answers: view({ flexDirection: 'row', gap: 8 }),
  Close: touchable({ padding: 4 }),
}))

/** Asks who has come to the end whether it was worth it. */
export function RecommendPanel({ onChoose, onClose }: Props) {
  const { tokens } = useTheme()
  // One sending state serves both buttons, so while one answer is on its way the other is drawn as
  // sending too.
  const { isSending, send } = useSending(onChoose)
  return (
    <Floating>
      <Question numberOfLines={1}>值得推荐？</Question>
      <Answers>
        <Button type="button_s_exact_gray_round" sending={isSending} onClick={() => send(0)}>
          不推荐
        </Button>
        <Button type="button_s_exact_blue_round" sending={isSending} onClick={() => send(1)}>
          推荐
        </Button>
      </Answers>
      <Close accessibilityLabel="关闭" hitSlop={8} onPress={onClose}>
        <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
      </Close>
    </Floating>
  )
}
