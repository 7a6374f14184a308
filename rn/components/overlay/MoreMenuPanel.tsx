/*
 * Lists groups of entries in a `PopupModal` and reports the one that was tapped. The open state
 * lives here, in `useOpen`, and the caller reaches it through the reference, not through a prop.
 * Closing the modal and choosing an entry both end in `close`, but only a choice calls
 * `onClickItem`.
 */
import { Fragment, type Ref } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { type OverlayHandle, useOpen } from '@/components/overlay/useOpen'
import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, touchable } from '@/components/parts/Part'

interface Entry {
  /**
   * The name and the note keep to one line each. The name does not shrink, so a long note is cut
   * short first.
   */
  text?: string
  desc?: string
  icon?: string
}

interface Group<Item extends Entry> {
  /**
   * Without it the entries follow with no heading.
   */
  text?: string
  /**
   * A group that lacks them draws its heading at most.
   */
  sub_items?: readonly Item[]
}

/**
 * Generic over the entry, so `onClickItem` gets the caller's own type back, with any fields beyond
 * the three drawn here.
 */
interface Props<Item extends Entry> {
  ref?: Ref<OverlayHandle>
  /**
   * Groups and rows are keyed by their position, which suits a list whose rows keep no state of
   * their own.
   */
  data?: readonly Group<Item>[]
  onClickItem?: (entry: Item) => void
  modalShow?: () => void
}

const { Groups, GroupName, Row, Icon, Name, Note } = makeParts(tokens => ({
  Groups: scrollView({ flexShrink: 1, paddingHorizontal: 16 }),
  GroupName: text({
    paddingTop: 20,
    paddingBottom: 4,
    fontSize: 13,
    fontWeight: 'bold',
    color: tokens['common-secondary'],
  }),
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 50 }),
  Icon: image({ width: 20, height: 20, marginRight: 12 }),
  Name: text({ flexShrink: 0, fontSize: 15, color: tokens['common-primary'] }),
  Note: text({ flexShrink: 1, marginLeft: 8, fontSize: 13, color: tokens['common-tertiary'] }),
}))

/** What can be done with a post, in groups. It opens by its reference; a choice closes it. */
export function MoreMenuPanel<Item extends Entry>({ ref, data = [], onClickItem, modalShow }: Props<Item>) {
  const [isOpen, setOpen] = useOpen(ref)
  const close = () => setOpen(false)
  // Asks for the closing first, so a handler that opens the panel again has the last word, and one
  // that throws does not leave it open.
  const choose = (entry: Item) => {
    close()
    onClickItem?.(entry)
  }
  return (
    <PopupModal visible={isOpen} title="更多" footer={null} onClose={close} modalShow={modalShow}>
      <Groups>
        {data.map(({ text: groupName, sub_items = [] }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: groups may lack a name
          <Fragment key={index}>
            {groupName ? <GroupName>{groupName}</GroupName> : null}
            {sub_items.map((entry, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: so may entries
              <Row key={place} onPress={() => choose(entry)}>
                {entry.icon ? <Icon source={{ uri: entry.icon }} /> : null}
                <Name numberOfLines={1}>{entry.text}</Name>
                <Note numberOfLines={1}>{entry.desc}</Note>
              </Row>
            ))}
          </Fragment>
        ))}
      </Groups>
    </PopupModal>
  )
}
