/*
 * Draws a single internship: a card with the key facts, two text sections, a footer with two
 * buttons and a title bar over the scrolling content. It keeps nothing but the scroll offset,
 * which the scroll view writes and the title bar reads. Applying, copying and going back are left
 * to the callbacks, and the caller reports progress through isApplying and hasApplied.
 */
import { useState } from 'react'
import { Animated } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { JobLandingSection } from '@/page/job/campus/JobLandingSection'
import { paragraphsOf } from '@/page/job/campus/paragraphsOf'
import type { InternJob } from '@/page/job/intern/internRecords'

interface Props {
  /**
   * Its texts may be missing. The title and the company get a substitute, while the salary and the
   * labels are left out.
   */
  job: InternJob
  isApplying?: boolean
  hasApplied?: boolean
  /** Closes the page: the bar does not. */
  onBack: () => void
  onApply: () => void
  onCopyLink: () => void
}

/**
 * In the head, the title takes the free width and the salary does not shrink but is capped at 45%,
 * so neither can push the other out of the row. The footer adds PADDING_BOTTOM to its own 8, which
 * keeps the buttons above the lower edge of the screen.
 */
const { Frame, Card, Head, Title, Salary, Labels, Label, Company, Footer, Copy, CopyText, Apply } = makeParts(
  tokens => ({
    Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
    Card: view({
      gap: 10,
      marginHorizontal: 16,
      padding: 16,
      borderRadius: 12,
      backgroundColor: tokens['tag-gray-bg'],
    }),
    Head: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 12 }),
    Title: text({ flex: 1, fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
    Salary: text({
      flexShrink: 0,
      maxWidth: '45%',
      fontSize: 16,
      fontWeight: '600',
      lineHeight: 28,
      color: tokens['common-blue'],
    }),
    Labels: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }),
    Label: text({
      maxWidth: '100%',
      overflow: 'hidden',
      paddingHorizontal: 8,
      borderRadius: 4,
      fontSize: 12,
      lineHeight: 22,
      color: tokens['common-secondary'],
      backgroundColor: tokens['bg-card'],
    }),
    Company: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
    Footer: view({
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingTop: 8,
      paddingBottom: 8 + PADDING_BOTTOM,
      paddingHorizontal: 16,
      borderTopWidth: 1,
      borderTopColor: tokens['common-border'],
    }),
    Copy: touchable({
      alignItems: 'center',
      justifyContent: 'center',
      height: 48,
      paddingHorizontal: 24,
      borderRadius: 24,
      backgroundColor: tokens['tag-gray-bg'],
    }),
    CopyText: text({ fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
    Apply: view({ flex: 1 }),
  }),
)

/**
 * The content scrolls beneath the title bar, so it starts lower by the height of the bar plus 8;
 * without this the bar would cover the top of the card.
 */
const belowBar = { paddingTop: BAR_HEIGHT + 8, paddingBottom: 32 }

/** One job on a page of its own, as plain as an advertisement. */
export function JobLandingView({ job, isApplying, hasApplied, onBack, onApply, onCopyLink }: Props) {
  // The default for salaryText matters, as trim below would throw on undefined.
  const { title, companyName, salaryText = '', descriptions, summary, requirements } = job
  // Created once by the state initializer, so the value and the handler bound to it outlive each
  // render.
  const [scrollY] = useState(() => new Animated.Value(0))
  // The native driver can take this event because it is attached to an Animated.ScrollView; a
  // plain ScrollView would not do.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true }),
  )
  // A salary of nothing but spaces becomes empty and its element is left out. The choice between
  // element and null also keeps an empty string from being put straight into a view, where React
  // Native wants text inside a Text.
  const salary = salaryText.trim()
  // Missing or empty facts drop out: a city and a duration without days give two labels, and with
  // none of them the whole row is left out.
  const labels = [job.cityText, job.daysText, job.durationText].filter(Boolean)
  // The description falls back to the summary when it is empty. A missing title reads differently
  // in the card and in the bar, where a general page title stands in. Once applied, the button
  // changes its text and is disabled.
  return (
    <Frame>
      <Animated.ScrollView scrollEventThrottle={16} onScroll={onScroll} contentContainerStyle={belowBar}>
        <Card>
          <Head>
            <Title accessibilityRole="header" numberOfLines={2}>
              {title || '未命名职位'}
            </Title>
            {salary ? <Salary numberOfLines={1}>{salary}</Salary> : null}
          </Head>
          {labels.length > 0 ? (
            <Labels>
              {labels.map(label => (
                <Label key={label} numberOfLines={1}>
                  {label}
                </Label>
              ))}
            </Labels>
          ) : null}
          <Company numberOfLines={1}>{companyName || '未知公司'}</Company>
        </Card>
        <JobLandingSection title="职位描述" paragraphs={paragraphsOf(descriptions || summary)} />
        <JobLandingSection title="职位要求" paragraphs={paragraphsOf(requirements)} />
      </Animated.ScrollView>
      <Footer>
        <Copy activeOpacity={0.85} onPress={onCopyLink}>
          <CopyText>复制链接</CopyText>
        </Copy>
        <Apply>
          <Button
            type="button_xl_block_blue_round"
            activeOpacity={0.85}
            sending={isApplying}
            disabled={hasApplied}
            onClick={onApply}
          >
            {hasApplied ? '已投递' : '立即投递'}
          </Button>
        </Apply>
      </Footer>
      <AnimatedTitleBar
        animateScrollY={scrollY}
        scrollTitle={title || '职位详情'}
        controllGoBack
        handleBackCb={onBack}
      />
    </Frame>
  )
}
