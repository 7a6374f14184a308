/*
 * Draws a full-width banner that leads to a membership page on the web. The heading line and the
 * picture lie in one touchable, so a tap on either does the same: it records a ping and then asks
 * the native side to open the address. The component takes no props and keeps no data; the theme
 * alone changes its colours.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { AppConfig } from '@/core/config/AppConfig'
import { KeltoNative } from '@/core/host/KeltoNative'
import { ping } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'
import { useTapOnce } from '@/core/util/useTapOnce'
import picture from '@/resource/member/seeker/doubleExposure.png'

const { Entry, Line, Title, More, Words, Picture } = makeParts((tokens, isDark) => ({
  Entry: touchable({
    width: '100%',
    paddingTop: scaleSize(90),
    paddingBottom: scaleSize(48),
    borderBottomWidth: 1,
    borderBottomColor: isDark ? tokens['common-border'] : '#eeeff7',
  }),
  Line: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Title: text({ fontSize: scaleSize(30), fontWeight: '900', color: tokens['common-primary'] }),
  More: view({ flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) }),
  Words: text({ fontSize: scaleSize(24), color: isDark ? tokens['vip-text'] : '#724418' }),
  Picture: image({ width: '100%', height: scaleSize(300), marginTop: scaleSize(29) }),
}))

/**
 * Goes into the address as its fr parameter. The ping names its source in a text of its own, so
 * changing one leaves the other as it was.
 */
const fr = 'career_member_job_visit'

/** Offers who looks for work to be shown first, and twice as often. */
export function DoubleExposureEntry() {
  const { isDark, tokens } = useTheme()
  const open = useTapOnce(() => {
    ping('career_double_entry_tap', { from: 'member_job_visit' })
    // On a host without open_web the optional call does nothing, though the ping has gone out by
    // then.
    KeltoNative.open_web?.(appendParams(`${AppConfig.public_web}uh_memlist`, { target_mem_id: 9, fr }), '', true, null)
  })
  return (
    <Entry activeOpacity={0.8} onPress={open}>
      <Line>
        <Title>优先展示·双倍曝光</Title>
        <More>
          <Words>让HR优先看到我</Words>
          <IconPicture kind="right" size={scaleSize(24)} color={isDark ? tokens['vip-text'] : '#724418'} />
        </More>
      </Line>
      <Picture source={picture} resizeMode="cover" aria-hidden />
    </Entry>
  )
}
