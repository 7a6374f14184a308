/*
 * Lists the activities open to creators, each row leading to its own target. `useRecord` runs
 * `askActivities`, which asks the service and reads the answer by the `creatorActivities` shape.
 * The record then goes to `CenterBlock`, which draws the card and hands the loaded list to the row
 * builder.
 */
import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { getListApi } from '@/page/content/creator/api/activityApi'
import { CenterBlock } from '@/page/content/creator/center/CenterBlock'
import { creatorActivities } from '@/page/content/creator/center/centerRecords'
import { readAnswer } from '@/page/content/creator/readAnswer'

const { Row, Words, Title, Desc } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', minHeight: 52 }),
  Words: view({ flex: 1, marginRight: 12 }),
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

async function askActivities() {
  const { data } = await getListApi().then(readAnswer(creatorActivities))
  // An empty list becomes undefined, just as a missing one does, so there is a single form of
  // having nothing and the row builder isn't given a list without rows. A list of one is passed on
  // as it is.
  return data?.length ? data : undefined
}

/** Where creators can take part. */
export function ActivitiesBlock() {
  const context = usePageContext()
  const activities = useRecord({ fetcher: askActivities })
  return (
    <CenterBlock title="创作活动" record={activities}>
      {list =>
        list.map(({ id, title, desc, target }) => (
          <Row key={id} onPress={() => openSchemaThrottle(context, target)}>
            <Words>
              <Title numberOfLines={1}>{title}</Title>
              {desc ? <Desc numberOfLines={1}>{desc}</Desc> : null}
            </Words>
            <EntryArrow />
          </Row>
        ))
      }
    </CenterBlock>
  )
}
