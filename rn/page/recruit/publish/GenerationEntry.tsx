/*
 * Draws a banner over the form whose button leads to the description field. It goes through the
 * same `handleClickItem` as a tap on that field's own row, so both ways share one behaviour. The
 * store is used for the page's account and as the target of the tap.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePublishStore } from '@/page/recruit/publish/data/PublishStore'
import { handleClickItem } from '@/page/recruit/publish/handleClickItem'

const { Banner, Words, Press, Pill, PillText } = makeParts(tokens => ({
  Banner: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Press: touchable({}),
  Pill: part(AngleGradient, { justifyContent: 'center', height: 28, paddingHorizontal: 14, borderRadius: 14 }),
  PillText: text({ fontSize: 13, fontWeight: '600', color: '#FFFFFF' }),
}))

/**
 * Both points lie at half the height, so the colours run level from the left edge to the right
 * one.
 */
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }

/** Leads to a description that the server has written. */
export function GenerationEntry() {
  const store = usePublishStore()
  const { tokens } = useTheme()
  // `u` stands in only where `uid` is null or undefined; a `uid` of 0 would be kept. The result is
  // made a string for the tracker's key.
  const { uid, u } = store.page.auth_info
  // The pill is 28 high, and the `hitSlop` of 10 on each side lets it answer over a height of 48.
  return (
    <Banner>
      <IconPicture kind="info" size={18} color={tokens['common-blue']} />
      <Words>发职位太麻烦？AI帮你两步搞定</Words>
      <ExposureTracker
        event="publish_job_form.description_ai.button.click"
        exposureKey={String(uid ?? u)}
        actionType="click"
        exposure={false}
      >
        <Press hitSlop={10} onPress={() => handleClickItem(store, 'description')}>
          <Pill colors={['#4C85FF', '#9C66FF']} start={left} end={right}>
            <PillText>去试试</PillText>
          </Pill>
        </Press>
      </ExposureTracker>
    </Banner>
  )
}
