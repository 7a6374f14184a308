/*
 * Draws the head of the guide: a tip with a large number inside it, seven segments of progress, a
 * line that puts the progress into words and, once the network is unlocked, a button that leads
 * on. The values are read from the store during render, so observer redraws the head when one of
 * them changes. No state is kept here; splitTip and stepAt turn the raw tip and the raw rate into
 * what is shown.
 */
import { observer } from 'mobx-react-lite'
import { ImageBackground } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import type { GuideStore } from '@/page/network/guide/GuideStore'
import { splitTip, stepAt } from '@/page/network/guide/guideSteps'
import ground from '@/resource/network/guide/ground.png'

/**
 * Ground is positioned absolutely, so it takes no room in Block and the parts after it are drawn
 * over it.
 */
const { Block, Ground, Tip, Digit, Steps, Step, Hint, Enter } = makeParts((tokens, isDark) => ({
  Block: view({ paddingTop: STATUS_BAR_HEIGHT + 32, paddingBottom: 20 }),
  Ground: part(ImageBackground, { position: 'absolute', top: 0, left: 0, width: deviceW, height: deviceW * 0.978 }),
  Tip: text({
    marginHorizontal: 16,
    fontSize: 20,
    lineHeight: 44,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Digit: text({ fontSize: 40, fontWeight: 'bold', color: isDark ? tokens['common-blue'] : '#6A9BFF' }),
  Steps: view({ flexDirection: 'row', gap: 6, marginTop: 20, marginHorizontal: 32 }),
  Step: view(
    { flex: 1, height: 8, borderRadius: 4, backgroundColor: isDark ? tokens['common-border'] : '#FFFFFF' },
    { done: { backgroundColor: tokens['common-main'] } },
  ),
  Hint: text({ marginTop: 10, fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-secondary'] }),
  Enter: view({ alignItems: 'center', marginTop: 16 }),
}))

const seven = [1, 2, 3, 4, 5, 6, 7]

/** What the guide is for, and how far the member has come. */
export const GuideTop = observer(({ store }: { store: GuideStore }) => {
  // The button calls enter without the store in front of it, so enter must not rely on its
  // receiver.
  const { network_tab_guide_top_tips_text_1, progress_rate, isUnlocked, enter } = store
  // 再加@位好友 is split into 再加, 7 and 位好友. A tip without @ has an empty number, and then no Digit is
  // drawn.
  const { before, number, after } = splitTip(network_tab_guide_top_tips_text_1)
  // A rate of 94 gives 6, so six segments are filled. The lower bound keeps a negative step out of
  // the text and of aria-valuenow.
  const done = Math.max(0, stepAt(progress_rate))
  return (
    <Block>
      <Ground source={ground} resizeMode="stretch" />
      <Tip>
        {before}
        {number ? <Digit>{number}</Digit> : null}
        {after}
      </Tip>
      <Steps accessibilityRole="progressbar" accessibilityLabel="进度" aria-valuemax={7} aria-valuenow={done}>
        {seven.map(step => (
          <Step key={step} done={step <= done} />
        ))}
      </Steps>
      <Hint>{isUnlocked ? '人脉网络已经解锁' : `已完成 ${done} / 7`}</Hint>
      {isUnlocked ? (
        <Enter>
          <Button type="button_m_exact_blue_round" onClick={enter}>
            进入人脉
          </Button>
        </Enter>
      ) : null}
    </Block>
  )
})
