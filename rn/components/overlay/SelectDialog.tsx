/*
 * Offers a list of texts in a `Dialog` and reports the one that was tapped. The dialog is opened
 * and closed through its reference, while callers pass a plain `visible`; an effect translates one
 * into the other. A choice is reported first and then closes the dialog.
 */
import { useEffect, useRef } from 'react'
import { Dialog, type DialogHandle } from '@/components/overlay/Dialog'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'

interface Props {
  visible?: boolean
  title?: string
  data?: readonly string[]
  onSelect?: (item: string, index: number) => void
}

const { Block, Header, Title, List, Option, Label } = makeParts(tokens => ({
  Block: view({ flexShrink: 1, marginHorizontal: 16 }),
  Header: view({ paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: tokens['common-border'] }),
  Title: text({ fontSize: 13, textAlign: 'center', color: tokens['common-tertiary'] }),
  List: scrollView({ maxHeight: 280 }),
  Option: touchable({ height: 56 }, { line: { borderBottomWidth: 1, borderBottomColor: tokens['common-border'] } }),
  Label: text({ fontSize: 16, lineHeight: 56, textAlign: 'center', color: tokens['common-primary'] }),
}))

/**
 * A list to choose from. It opens whenever it is drawn anew while `visible`, also after it was dismissed; its caller
 * hears of a choice only.
 */
export function SelectDialog({ visible = false, title = '', data = [], onSelect }: Props) {
  const dialog = useRef<DialogHandle>(null)
  // False during the first effect only, so a component mounted with `visible` already true stays
  // closed until it is drawn again.
  const isMounted = useRef(false)

  // Has no dependency list on purpose of its rule: it must run after each render, not only when
  // `visible` changes, or a dismissed dialog would not open again while `visible` stays true. It
  // only ever shows; turning `visible` off does not hide an open dialog.
  useEffect(() => {
    if (visible && isMounted.current) dialog.current?.show()
    isMounted.current = true
  })

  // The caller should turn `visible` off in `onSelect`, because the next render with it still true
  // opens the dialog again.
  const select = (item: string, index: number) => {
    onSelect?.(item, index)
    dialog.current?.hide()
  }
  // Made anew at each render, so it closes over the current title, options and `onSelect`. The
  // line is left out under the last option: of three, the first two have one.
  const renderDialogContent = () => (
    <Block>
      <Header>
        <Title accessibilityRole="header" numberOfLines={2}>
          {title}
        </Title>
      </Header>
      <List persistentScrollbar>
        {data.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two options may have the same text
          <Option key={index} line={index < data.length - 1} onPress={() => select(item, index)}>
            <Label numberOfLines={1}>{item}</Label>
          </Option>
        ))}
      </List>
    </Block>
  )
  return <Dialog ref={dialog} dialogData={{ contentReplaceAll: true, renderDialogContent, hideCloseIcon: true }} />
}
