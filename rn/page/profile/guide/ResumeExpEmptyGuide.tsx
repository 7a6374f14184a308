/*
 * Shows a guide line with a button over a pale example of the entry to be added, all on one ground
 * borrowed from `ExpResumeGuide`. The card and the button share one `onPress`, so a press on
 * either leads to the same place.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { ExpLogo, ExpSubTitle, ExpTitle } from '@/page/profile/frame/ExpLogo'
import { GuideGround, GuideLine, GuideWords } from '@/page/profile/guide/ExpResumeGuide'

interface Props {
  guideText: string
  title?: string
  subTitle?: string
  buttonText?: string
  onPress: () => void
  picUrl: string
}

const { Card, Row, Lines, Title, SubTitle } = makeParts(tokens => ({
  Card: touchable({}),
  Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: 10 }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: part(ExpTitle, { color: tokens['common-secondary'] }),
  SubTitle: part(ExpSubTitle, { color: tokens['common-tertiary'] }),
}))

/**
 * Passed as a style on `GuideGround`, to change its outer spacing: the bottom margin goes from 12
 * to 4, and the bottom padding from 8 to 12.
 */
const alone = { marginTop: 6, marginBottom: 4, paddingBottom: 12 }

/** Asks for the first job or the first studies. */
export function ResumeExpEmptyGuide({ guideText, title, subTitle, buttonText, onPress, picUrl }: Props) {
  // All three texts are required, the subtitle too, whereas `ExpEmptyGuideAddView` does without
  // one.
  if (!title || !subTitle || !buttonText) return null
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={onPress}>
      <GuideGround style={alone}>
        <GuideLine>
          <GuideWords>{guideText}</GuideWords>
          <Button type="button_xs_fixed_blue_round" onPress={onPress}>
            {buttonText}
          </Button>
        </GuideLine>
        <Row>
          <ExpLogo source={{ uri: picUrl }} />
          <Lines>
            <Title>{title}</Title>
            <SubTitle>{subTitle}</SubTitle>
          </Lines>
        </Row>
      </GuideGround>
    </Card>
  )
}
