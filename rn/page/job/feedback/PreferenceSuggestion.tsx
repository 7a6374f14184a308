/*
 * Asks whether what the member looks for has changed, with one button to update it and one to
 * leave it.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * The panel answers this by closing first; it hides the job and opens the preferences once the
   * popup has gone.
   */
  onAgree: () => void
  /**
   * Declining takes back nothing: the reason was handed on before this view came up.
   */
  onClose: () => void
}

const { Body, Title, Words } = makeParts(tokens => ({
  Body: view({ gap: 12, paddingTop: 24, paddingHorizontal: 24, paddingBottom: 8 }),
  Title: text({
    fontSize: 18,
    fontWeight: '600',
    lineHeight: 25,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Words: text({
    marginBottom: 12,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** Jobs that do not suit the member may come from a preference that is out of date. */
export const PreferenceSuggestion = ({ onAgree, onClose }: Props) => (
  <Body>
    <Title accessibilityRole="header">求职意向有变化吗？</Title>
    <Words>更新之后，推荐会更合适</Words>
    <Button type="button_xl_block_blue_round" onClick={onAgree}>
      更新求职意向
    </Button>
    <Button type="button_xl_block_gray_round" onClick={onClose}>
      暂不更新
    </Button>
  </Body>
)
