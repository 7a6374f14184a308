/*
 * Draws a question with an optional picture, title and text above up to two answers. Parts without
 * a value are left out, and empty strings count as none. A long text scrolls and can shrink, so
 * the answers below it stay within reach. Closing the popup is not done here: a press just calls
 * `onOk` or `onCancel`.
 */
import { Button } from '@/components/button/Button'
import { dialogTitle, dialogWords } from '@/components/overlay/dialogTexts'
import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, view } from '@/components/parts/Part'

interface Props {
  /**
   * Without it, the content becomes the header for screen readers.
   */
  title?: string
  /**
   * Windows line ends are turned into plain ones before it is shown.
   */
  content?: string
  /** A person's picture. */
  avatar?: string
  /** Who it is may not be seen. */
  blursAvatar?: boolean
  /**
   * Without it there is no button, even if `onOk` is given, and `okSubText` is not shown either.
   */
  okText?: string
  /** Smaller, after the button's own text. */
  okSubText?: string
  /**
   * Decides alone whether the second button appears; `onCancel` does not.
   */
  cancelText?: string
  onOk?: () => void
  onCancel?: () => void
}

/**
 * `flexShrink` on the body and `flexGrow: 0` on the scroll view let a short text take just its own
 * height and a long one give way.
 */
const { Body, Avatar, Title, Scroll, Content, OkSubText, Buttons } = makeParts(tokens => ({
  Body: view({ flexShrink: 1, alignItems: 'center', paddingHorizontal: 24 }),
  Avatar: image({
    width: 56,
    height: 56,
    marginBottom: 16,
    borderRadius: 28,
    backgroundColor: tokens['common-border'],
  }),
  Title: dialogTitle(tokens),
  Scroll: scrollView({ flexGrow: 0, marginTop: 8 }),
  Content: dialogWords(tokens),
  Buttons: view({ alignSelf: 'stretch', gap: 12, marginTop: 24 }),
  OkSubText: text({ fontSize: 12, fontWeight: 'normal' }),
}))

/** What a popup asks, with its answers one above the other. */
export const ConfirmBody = ({
  title,
  content,
  avatar,
  blursAvatar,
  okText,
  okSubText,
  cancelText,
  onOk,
  onCancel,
}: Props) => (
  <Body>
    {avatar ? <Avatar source={{ uri: avatar }} blurRadius={blursAvatar ? 15 : 0} /> : null}
    {title ? <Title accessibilityRole="header">{title}</Title> : null}
    {content ? (
      <Scroll>
        <Content accessibilityRole={title ? undefined : 'header'}>{content.replaceAll('\r\n', '\n')}</Content>
      </Scroll>
    ) : null}
    <Buttons>
      {okText ? (
        <Button type="button_xl_block_blue_round" onClick={onOk}>
          {okText}
          {okSubText ? <OkSubText>{`  ${okSubText}`}</OkSubText> : null}
        </Button>
      ) : null}
      {cancelText ? (
        <Button type="button_xl_block_gray_round" onClick={onCancel}>
          {cancelText}
        </Button>
      ) : null}
    </Buttons>
  </Body>
)
