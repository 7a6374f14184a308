/*
 * Draws the card for a check: a title, lines for results and a row of buttons. The check hands in
 * labels with their handlers and keeps the results in state of its own, which come back here as
 * lines. Empty lines are dropped, so a check can pass its line before anything has happened.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

const { Card, Title, Line, Buttons, Button, ButtonText } = makeParts(tokens => ({
  Card: view({ marginBottom: 8, padding: 16, gap: 10, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  Line: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
  Buttons: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Button: touchable({
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: tokens['common-blue-bg'],
  }),
  ButtonText: text({ fontSize: 14, color: tokens['common-blue'] }),
}))

/**
 * A line's text is also its React key, so the lines of one card should differ.
 */
interface Props {
  title: string
  /** What has come of it so far. */
  lines?: (string | undefined)[]
  /**
   * Handlers by label. The label is what the button shows and its key too.
   */
  buttons: Record<string, () => unknown>
}

/** One service of the core: a button for each thing that it does. */
export const CheckCard = ({ title, lines = [], buttons }: Props) => (
  <Card>
    <Title accessibilityRole="header">{title}</Title>
    {lines.filter(Boolean).map(line => (
      <Line key={line}>{line}</Line>
    ))}
    <Buttons>
      {Object.entries(buttons).map(([name, onPress]) => (
        <Button key={name} accessibilityRole="button" onPress={onPress}>
          <ButtonText>{name}</ButtonText>
        </Button>
      ))}
    </Buttons>
  </Card>
)
