/*
 * Draws a full-width panel with a picture, the given words and a button that opens the given
 * address. Two nested trackers share one event name and the same extra fields: the outer one
 * records only that the panel is seen, the inner one only that the button is tapped.
 */
import { ImageBackground, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import desk from '@/resource/kit/scene/desk.png'
import ground from '@/resource/network/tag/guideGround.png'

interface Props {
  /** What the member's record lacks. */
  guide_text?: string
  /** Where to complete it. */
  guide_url?: string
  /**
   * Sent with both records. Left out, it becomes an empty object, so the event goes out without
   * further fields.
   */
  ping_extra?: Record<string, unknown>
}

/**
 * The panel's height follows from its width: 393 wide gives 620 high. The button takes its ground
 * from the theme in the dark and a fixed blue in the light, with white words on both.
 */
const { Container, Illustration, Description, ButtonContainer, ButtonText } = makeParts((tokens, isDark) => ({
  Container: part(ImageBackground, { width: '100%', aspectRatio: 393 / 620, alignItems: 'center', paddingTop: 28 }),
  Illustration: image({ width: 150, height: 150 }),
  Description: text({
    paddingHorizontal: 32,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  ButtonContainer: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 128,
    height: 44,
    marginTop: 20,
    borderRadius: 22,
    backgroundColor: isDark ? tokens['common-main'] : '#1963FF',
  }),
  ButtonText: text({ fontSize: 14, fontWeight: 'bold', color: 'white' }),
}))

/**
 * Both trackers read this name, so a change here renames the seen and the tapped record together.
 */
const event = 'network_tag_list.trend.edit'

/** Asks the member to complete what trends are found by. */
export function TagListEditGuide({ guide_text, guide_url, ping_extra = {} }: Props) {
  const page = usePageContext()
  return (
    <ExposureTracker event={event} extra={ping_extra} click={false}>
      <Container source={ground} resizeMode="contain" imageStyle={StyleSheet.absoluteFill}>
        <Illustration source={desk} />
        <Description>{guide_text}</Description>
        <ExposureTracker event={event} extra={ping_extra} exposure={false}>
          <ButtonContainer activeOpacity={0.8} pressThrottle={500} onPress={() => openSchemaThrottle(page, guide_url)}>
            <ButtonText>去完善</ButtonText>
          </ButtonContainer>
        </ExposureTracker>
      </Container>
    </ExposureTracker>
  )
}
