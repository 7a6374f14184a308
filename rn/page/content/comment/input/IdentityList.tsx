import { ScrollView } from 'react-native'
import { CommentUserNameItem } from '@/page/content/comment/identity/CommentUserNameItem'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  names: readonly CommentUserName[]
  /** Gets the whole list with another name chosen. */
  onChange?: (names: CommentUserName[]) => void
}

const inSight = { maxHeight: 5.5 * 44 }

/** Under which name to comment. */
export const IdentityList = ({ names, onChange }: Props) => (
  <ScrollView style={inSight} keyboardShouldPersistTaps="always">
    {names.map((item, index) => (
      <CommentUserNameItem
        // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same
        key={`${item.username_type}${item.display_name}_${index}`}
        item={item}
        index={index}
        onSelect={(_item, chosen) =>
          onChange?.(names.map((name, at) => ({ ...name, is_default: at === chosen ? 1 : 0 })))
        }
      />
    ))}
  </ScrollView>
)
