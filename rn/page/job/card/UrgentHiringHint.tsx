/*
 * Draws a banner for an urgent job: icon, title picture, thin line and a sentence that points to
 * the button 感兴趣. It takes no props, so whoever renders it decides whether the job is urgent. Only
 * the ground follows the theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import urgent from '@/resource/job/card/urgent.png'
import urgentTitle from '@/resource/job/card/urgentTitle.png'

/**
 * The pictures have fixed sizes, and the text may shrink and keeps to one line, so a narrow card
 * cuts the sentence short.
 */
const { SuperTagContainer, SuperTagImageMain, SuperTagImageSub, SuperTagBorderLine, SuperTagText } = makeParts(
  (_tokens, isDark) => ({
    SuperTagContainer: view({
      flexDirection: 'row',
      alignItems: 'center',
      height: 32,
      paddingHorizontal: 8,
      borderRadius: 4,
      backgroundColor: isDark ? '#33241A' : '#FFF5EE',
    }),
    SuperTagImageMain: image({ width: 18, height: 18 }),
    SuperTagImageSub: image({ width: 20, height: 10 }),
    SuperTagBorderLine: view({ width: 1, height: 11, marginHorizontal: 6, opacity: 0.2, backgroundColor: '#E88F50' }),
    SuperTagText: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: '#ED7428' }),
  }),
)

/** Of a job that somebody is needed for at once. */
export const UrgentHiringHint = () => (
  <SuperTagContainer>
    <SuperTagImageMain source={urgent} resizeMode="contain" />
    <SuperTagImageSub source={urgentTitle} resizeMode="contain" />
    <SuperTagBorderLine />
    <SuperTagText numberOfLines={1}>该岗位急招，点击「感兴趣」快速入职</SuperTagText>
  </SuperTagContainer>
)
