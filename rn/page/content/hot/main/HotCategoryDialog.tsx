/*
 * Lists the categories as radio lines in a modal and marks the line whose id equals that of
 * `curCategory`. It keeps no state: the owner passes in `visible` and the choice, and hears of a
 * tap through `onClickItem` and then `closeDialog`.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import type { HotCategory } from '@/page/content/hot/hotApi'

interface Props {
  visible: boolean
  categorys: readonly HotCategory[]
  curCategory: HotCategory
  onClickItem: (category: HotCategory) => void
  closeDialog: () => void
}

const { List, Line, Name } = makeParts(tokens => ({
  List: scrollView({ flexShrink: 1 }),
  Line: touchable({ height: 48, alignItems: 'center', justifyContent: 'center' }),
  Name: text(
    { fontSize: 15, color: tokens['common-primary'] },
    { chosen: { fontWeight: '600', color: tokens['common-blue'] } },
  ),
}))

/** Whose posts the hot list shows. */
export const HotCategoryDialog = ({ visible, categorys, curCategory, onClickItem, closeDialog }: Props) => (
  <PopupModal visible={visible} title="切换行业" footer={null} onClose={closeDialog}>
    <List accessibilityRole="radiogroup">
      {categorys.map(category => (
        <Line
          key={category.id}
          accessibilityRole="radio"
          aria-checked={category.id === curCategory.id}
          onPress={() => {
            // The dialog closes without waiting for what the choice sets off. With the store's
            // `changeCategory`, the mark moves when the new posts are there, not at the tap.
            onClickItem(category)
            closeDialog()
          }}
        >
          <Name chosen={category.id === curCategory.id}>{category.name}</Name>
        </Line>
      ))}
    </List>
  </PopupModal>
)
