/*
 * Shows at most one card asking the member to fill in a part of the profile. The tab supplies a
 * type number, which picks an entry from a fixed table, and an experiment flag decides whether
 * that entry is drawn at all. From the card there are two ways: the button opens the entry's guide
 * screen, while the cross only opens a dialog, whose confirmation passes the refusal to the tab.
 * The open dialog is the one piece of state kept here.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { JobTab } from '@/page/job/home/JobTab'
import school from '@/resource/profile/experience/school.png'
import work from '@/resource/profile/experience/work.png'
import person from '@/resource/profile/showcase/talent.png'

interface Lack {
  type: number
  title: string
  icon: ImageSourcePropType
  desc: string
  btnText: string
  /** Where it is mended. */
  guide: string
}

/**
 * `type` is the key that `find` compares with `tab.completeBannerType`, so it must be unique: of
 * two entries with the same number only the first could show. A number without an entry leaves the
 * banner out.
 */
const CompleteBannerConfig: readonly Lack[] = [
  {
    type: 1,
    title: '补充工作经历',
    icon: work,
    desc: '招聘方最先看的就是你做过什么',
    btnText: '去补充',
    guide: 'GuideWorkExp',
  },
  {
    type: 2,
    title: '补充教育经历',
    icon: school,
    desc: '写明学历，匹配的职位会更多',
    btnText: '去补充',
    guide: 'GuideEduExp',
  },
  {
    type: 3,
    title: '完善基本信息',
    icon: person,
    desc: '资料完整的求职者更容易收到回复',
    btnText: '去完善',
    guide: 'GuideBaseInfo',
  },
]

/**
 * The cross is positioned absolutely and takes no room in the row, so the right padding of 36
 * keeps the button from running under it.
 */
const { Banner, Line, Sign, Title, Words, Desc, Go, GoText, Close } = makeParts(tokens => ({
  Banner: part(AngleGradient, {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 8,
    paddingVertical: 14,
    paddingLeft: 12,
    paddingRight: 36,
    borderRadius: 8,
    overflow: 'hidden',
  }),
  Words: view({ flex: 1, gap: 4 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Sign: image({ width: 20, height: 20 }),
  Title: text({ flexShrink: 1, fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Go: part(AngleGradient, { borderRadius: 14, overflow: 'hidden' }),
  GoText: text({ paddingHorizontal: 14, fontSize: 13, fontWeight: '600', lineHeight: 28, color: '#FFFFFF' }),
  Close: touchable({ position: 'absolute', top: 11, right: 11 }),
}))

/** What the profile lacks most, above the jobs. */
export const CompleteBanner = observer(function CompleteBanner({ tab }: { tab: JobTab }) {
  // The hooks stand before the early return because React needs them called in the same order on
  // each render, whether or not a banner shows.
  const page = usePageContext()
  const { tokens, isDark } = useTheme()
  const [isAsking, ask] = useState(false)
  // Type 2, for example, finds the education entry, whose button then leads to `GuideEduExp`.
  const lack = CompleteBannerConfig.find(({ type }) => type === tab.completeBannerType)
  if (!lack || !tab.isInExperiment('completeBannerAb')) return null

  const complete = () => openSchemaThrottle(page, screenRoute(lack.guide, { from: 'job_tab' }))
  return (
    <Banner colors={isDark ? night : day} start={left} end={right}>
      <Words>
        <Line>
          <Sign source={lack.icon} />
          <Title numberOfLines={1}>{lack.title}</Title>
        </Line>
        <Desc numberOfLines={1}>{lack.desc}</Desc>
      </Words>
      <Go colors={blue} start={left} end={right}>
        <GoText accessibilityRole="button" onPress={complete}>
          {lack.btnText}
        </GoText>
      </Go>
      <Close accessibilityLabel="关闭" hitSlop={closeArea} onPress={() => ask(true)}>
        <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
      </Close>
      <ConfirmDialog
        visible={isAsking}
        title="暂时不完善资料吗？"
        contentText="资料越完整，推荐的职位越合适。"
        okText="不再提醒"
        onOk={() => {
          // Returning null does not unmount the component, so its state outlives the banner. Were
          // this left true, the next banner to appear would come with the dialog already open.
          ask(false)
          tab.refuseCompletion()
        }}
        onRequestClose={() => ask(false)}
      />
    </Banner>
  )
})

const day = ['#E5EEFF', '#F4F8FF']
const night = ['#1D2A45', '#20242E']
const blue = ['#4D8DFF', '#1963FF']
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }
/**
 * Measured from the right edge, the cross spans 11 to 23, and 10 more to its left reach 33. That
 * stays short of the 36 where the button ends, so the two touch areas do not overlap.
 */
const closeArea = { top: 16, right: 16, bottom: 10, left: 10 }
