import { Fragment } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { UnwillCard } from '@/page/post/bar/unwill/UnwillCard'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

interface Props {
  data?: readonly UnwillEntry[]
  /** Takes an entry, with the words by which its group thanks for it. */
  onClickItem: (chosen: { unwill: UnwillEntry; toast?: string }) => void
  style?: StyleProp<ViewStyle>
}

const { List, GroupTitle } = makeParts(tokens => ({
  List: view({ marginHorizontal: 16 }),
  GroupTitle: text({ marginTop: 20, fontSize: 13, fontWeight: 'bold', color: tokens['common-primary'] }),
}))

const withoutLine = { borderBottomWidth: 0 }

/** A menu in which the entries of each group stand below its title. */
export const UnwillList = ({ data = [], onClickItem, style }: Props) => (
  <List style={style}>
    {data.map((entry, index) => {
      const { text: title, icon, toast, sub_items } = entry
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no ids, and never change places
        <Fragment key={index}>
          {sub_items ? (
            <>
              <GroupTitle>{title}</GroupTitle>
              {sub_items.map((unwill, place) => (
                <UnwillCard
                  // biome-ignore lint/suspicious/noArrayIndexKey: the same
                  key={place}
                  data={unwill}
                  icon={icon}
                  style={place === sub_items.length - 1 ? withoutLine : undefined}
                  onClickItem={() => onClickItem({ unwill, toast })}
                />
              ))}
            </>
          ) : (
            <UnwillCard data={entry} onClickItem={unwill => onClickItem({ unwill })} />
          )}
        </Fragment>
      )
    })}
  </List>
)
