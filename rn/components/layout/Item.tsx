/*
 * Draws a row out of optional pieces: title with operation, description, warning, footer and a
 * line below. `drawContent` turns each `Content` into something to render and is given the text
 * part that fits its place. The whole row sits in a `TapBox`, which takes the press.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { type Content, drawContent } from '@/components/layout/drawContent'
import { itemStyle } from '@/components/layout/itemStyle'
import { TapBox } from '@/components/touch/TapBox'
import info from '@/resource/kit/icon/info.png'

interface Props {
  /**
   * Goes through `drawContent` with the title's text style; operation and description share the
   * description's.
   */
  renderTitle?: Content
  /** At the right of the title. */
  renderOperation?: Content
  /** Below the title. */
  renderDescription?: Content
  /** Warns of what is wrong with the option. */
  message?: string
  /**
   * An empty string counts as none, as it does for `message`.
   */
  footer?: string
  /**
   * Gives way to a message: the row then ends in the warning's line, whatever is set here.
   */
  hasSplitLine?: boolean
  activeOpacity?: number
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

const {
  container: Container,
  selectionTitle: Title,
  selectionTitleText: TitleText,
  operationContainer: Operation,
  descriptionContainer: Description,
  descriptionText: DescriptionText,
  messageContainer: Message,
  messageText: MessageText,
  iconStyle: MessageIcon,
  footer: Footer,
  footerText: FooterText,
  splitLine: SplitLine,
  splitLineWithMessage: WarningLine,
} = itemStyle

/** The row of a `List`. */
export function Item({
  renderTitle,
  renderOperation,
  renderDescription,
  message,
  footer,
  hasSplitLine = false,
  activeOpacity,
  style,
  onPress,
}: Props) {
  // Drawn ahead of the markup, so that the box around it can be left out too when nothing comes of
  // it. The operation's box is there in any case.
  const description = drawContent(renderDescription, DescriptionText)
  return (
    <TapBox activeOpacity={activeOpacity} style={style} onPress={onPress}>
      <Container>
        <Title>
          {drawContent(renderTitle, TitleText)}
          <Operation>{drawContent(renderOperation, DescriptionText)}</Operation>
        </Title>
        {description ? <Description>{description}</Description> : null}
        {message ? (
          <Message>
            <MessageIcon source={info} />
            <MessageText>{message}</MessageText>
          </Message>
        ) : null}
        {footer ? (
          <Footer>
            <FooterText>{footer}</FooterText>
          </Footer>
        ) : null}
      </Container>
      {message ? <WarningLine /> : hasSplitLine ? <SplitLine /> : null}
    </TapBox>
  )
}
