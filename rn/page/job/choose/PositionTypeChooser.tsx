/*
 * Lets a member pick a position category from columns or from search results, broadcasts the pick
 * and goes back. The typed keyword decides which of the two is shown. Both end in the same
 * callback: the columns hand over a category with its levels, and a search result is first brought
 * into that shape. The tree is held by the page component itself, so it does not belong to the
 * columns that a search replaces.
 */
import { SearchField } from '@/components/input/SearchField'
import { useKeyword } from '@/components/input/useKeyword'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { readBranches } from '@/core/member/Branch'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { ping_profile } from '@/core/tracking/ping'
import { CategoryColumns } from '@/page/job/choose/CategoryColumns'
import { FoundPositionTypes } from '@/page/job/choose/FoundPositionTypes'
import { getPositionCategories } from '@/page/job/choose/getPositionCategories'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'
import { type Scene, wayTo } from '@/page/job/choose/positionTypes'

/**
 * Here `text` reads a route value; inside the component the same name is what stands in the search
 * field.
 */
const route = record({ showSearch: flag, scene: text, current: text, thirdLevelTiling: flag })

async function fetchCategories() {
  const categories = readBranches(await getPositionCategories(), 'data')
  // An empty tree is answered as undefined, so that [] is not passed on as a loaded record.
  return categories.length > 0 ? categories : undefined
}

/**
 * The choice of a position's category. It answers with the broadcast "broadcast_position_type": the category itself, or
 * with `showSearch` the names on the way to it. It opens at `current`, a code or such names, and with `thirdLevelTiling`
 * shows all categories at once.
 */
export default function PositionTypeChooser() {
  const { req, react_id } = usePageContext()
  const { showSearch: hasSearch, scene, current, thirdLevelTiling } = useRoute(route)
  const categories = useRecord({ fetcher: fetchCategories })
  const { text, type, keyword } = useKeyword()
  const { tokens } = useTheme()

  /** The levels are those of the way to the category, or of what was found. */
  const { send: choose } = useSending((category: { name: string }, levels: readonly string[], lv3_name?: string) => {
    // For a search result the category holds just a name, as the result carries no code; from the
    // columns it is the category as they hand it over.
    ping_profile({ event_name: 'job_category_choose', ping_type: 'save', req, category })
    // Two names are enough, as the third is taken from the category. With levels 设计, 视觉, 原画师 and
    // the category 原画师 the answer under `showSearch` is { 0: '设计', 1: '视觉', 2: '原画师' }. A result
    // without levels leaves 0 and 1 undefined.
    const [first, second] = levels
    positionTypeChosen.send({
      position_type: hasSearch ? { 0: first, 1: second, 2: category.name } : category,
      searchState: { isSeach: Boolean(keyword), lv3_name },
    })
    goBack(react_id)
  })
  // `current` is resolved against the loaded tree, hence inside the loader: the code 30030102
  // becomes the three branches that lead to it, and a path of names is followed as far as it is
  // known.
  return (
    <Page pageTitle="选择职位类别" wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      {hasSearch ? <SearchField value={text} onChangeText={type} placeholder="搜索职位" /> : null}
      {keyword ? (
        <FoundPositionTypes
          scene={scene as Scene | undefined}
          keyword={keyword}
          onChoose={({ level3_class: name, upper_level_class: levels = [] }) => choose({ name }, levels, levels[2])}
        />
      ) : (
        <RecordLoader record={categories}>
          {found => (
            <CategoryColumns
              categories={found}
              current={wayTo(found, current)}
              isTiled={Boolean(thirdLevelTiling)}
              onChoose={choose}
            />
          )}
        </RecordLoader>
      )}
    </Page>
  )
}
