/*
 * Sets out samples of the small marks, notices and dialogs of the job pages. Badges are laid over
 * a bell to show them in place, and dialogs sit behind a button that holds whether they are
 * visible. The last sample draws the icon addresses together with the embedded briefcase.
 */
import type { ReactElement } from 'react'
import { Image, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { ByButton } from '@/components/sample/ByButton'
import { Grey } from '@/components/sample/Grey'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { image } from '@/page/job/piece/embeddedIcon'
import { GotItDialog } from '@/page/job/piece/GotItDialog'
import * as icons from '@/page/job/piece/iconAddresses'
import { NoticeBar } from '@/page/job/piece/NoticeBar'
import { NumberBadge } from '@/page/job/piece/NumberBadge'
import { OptionDialog } from '@/page/job/piece/OptionDialog'
import { PlusMark } from '@/page/job/piece/PlusMark'
import { RecommendHint } from '@/page/job/piece/RecommendHint'
import { RedDotView } from '@/page/job/piece/RedDotView'
import { ValueTag } from '@/page/job/piece/ValueTag'

/**
 * Long on purpose: the notice bar and the dialog both have to cope with more than a few words.
 */
const text = '完善求职意向后，可以看到更多适合你的职位，招聘方也更容易找到你'
const nothing = () => {}
/**
 * The badge is taken out of the layout, so its size cannot push the bell aside. Its top of 12
 * equals the padding above the bell, which lines up their upper edges.
 */
const onBell = (badge: ReactElement) => (
  <View style={{ width: 60, paddingTop: 12 }}>
    <IconPicture kind="bell" size={32} color="#9A9DAB" />
    <View style={{ position: 'absolute', top: 12 }}>{badge}</View>
  </View>
)
/**
 * The index becomes the value, so the `value={1}` given to the dialog marks the second option,
 * 在职，看看新机会.
 */
const options = ['离职，随时到岗', '在职，看看新机会', '暂不考虑'].map((label, value) => ({ label, value }))

/**
 * The four badges stand for the separate cases of `NumberBadge`: a plain number, one beyond the
 * limit of 99, a dot that hides its number, and 0, for which nothing is drawn over the bell.
 */
const samples: Samples[] = [
  {
    name: 'NumberBadge',
    inline: true,
    states: {
      数字: onBell(<NumberBadge number={5} />),
      很多: onBell(<NumberBadge number={1000} />),
      红点: onBell(<NumberBadge number={5} icon />),
      没有: onBell(<NumberBadge number={0} />),
    },
  },
  samplesOf(RedDotView, { 平常: {} }, { inline: true }),
  samplesOf(ValueTag, { 平常: { value: '3-5年' } }, { inline: true }),
  {
    name: 'PlusMark',
    inline: true,
    states: {
      平常: (
        <View style={{ flexDirection: 'row', gap: 4 }}>
          <PlusMark />
          <Grey>添加</Grey>
        </View>
      ),
    },
  },
  {
    name: 'NoticeBar',
    states: {
      可关闭: onStage(<NoticeBar text={text} onClose={nothing} />),
      平常: onStage(<NoticeBar text="有新职位" />),
    },
  },
  samplesOf(RecommendHint, { 平常: {} }),
  {
    name: 'GotItDialog',
    states: {
      平常: <ByButton>{(visible, hide) => <GotItDialog text={text} visible={visible} onClose={hide} />}</ByButton>,
    },
  },
  {
    name: 'OptionDialog',
    states: {
      平常: (
        <ByButton>
          {(visible, onClose) => (
            <OptionDialog
              title="你现在的求职状态"
              subTitle="只有招聘方能看到"
              {...{ options, visible, onClose }}
              value={1}
              onChange={nothing}
            />
          )}
        </ByButton>
      ),
    },
  },
  {
    name: 'iconAddresses',
    states: {
      全部: (
        <View style={{ flexDirection: 'row', gap: 12, backgroundColor: '#FFFFFF' }}>
          {Object.entries({ ...icons, image }).map(([name, uri]) => (
            <Image key={name} source={{ uri }} resizeMode="contain" style={{ width: 24, height: 24 }} />
          ))}
        </View>
      ),
    },
  },
]
export default samples
