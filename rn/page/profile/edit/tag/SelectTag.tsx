/*
 * Lets the member pick skills from loaded groups, add one found by keyword, or write their own.
 * The text in the search field decides what is seen: with any text the keyword results replace the
 * chosen tags, the groups and the save bar, and without it they come back. Every way of choosing
 * ends in the state from useOwnTags, whose checkedTags are what the save bar sends through
 * useTagPage.
 */
import { useMemo } from 'react'
import { Keyboard, ScrollView } from 'react-native'
import { SearchField } from '@/components/input/SearchField'
import { useSuggestions } from '@/components/input/useSuggestions'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { convertRootTags } from '@/page/person/tag/convertRootTags'
import { namesOf } from '@/page/person/tag/skillTags'
import { toGroups } from '@/page/person/tag/toGroups'
import { ChosenTagsArea } from '@/page/profile/edit/tag/ChosenTagsArea'
import { CustomTags } from '@/page/profile/edit/tag/CustomTags'
import { MissingProfession } from '@/page/profile/edit/tag/MissingProfession'
import { TagGroups } from '@/page/profile/edit/tag/TagGroups'
import { TagKeywords } from '@/page/profile/edit/tag/TagKeywords'
import { TagSaveBar } from '@/page/profile/edit/tag/TagSaveBar'
import { cleanTagName, searchPositionKeywords } from '@/page/profile/edit/tag/tagKeywords'
import { mostTags, useOwnTags } from '@/page/profile/edit/tag/useOwnTags'
import { usePageLifecycle } from '@/page/profile/edit/tag/usePageLifecycle'
import { useTagPage } from '@/page/profile/edit/tag/useTagPage'

const listEnd = { paddingBottom: 24 }

/** The choice of skills among groups, by a keyword, or in words of one's own. */
export default function SelectTag() {
  const context = usePageContext()
  usePageLifecycle(context, 'SelectTag')
  const { tokens } = useTheme()
  const { route, opening, loaded, confirming } = useTagPage()
  const { data } = loaded
  // Hooks must run on every render, also before the data is there, so an empty list stands in
  // until then. The memo keeps typing in the search field from converting the tree again.
  const groups = useMemo(() => (data ? toGroups(convertRootTags(data.sections, data.rules)) : []), [data])
  // The tags of all groups in one flat list, rebuilt only when the groups change.
  const offered = useMemo(() => groups.flatMap(({ tags }) => tags), [groups])
  // Held by the page and not by the parts below, so the choice outlives the search results taking
  // their place.
  const own = useOwnTags(opening, offered, confirming.isSending)
  // Names are enough for the parts below, which compare tags by name.
  const chosen = namesOf(own.checkedTags)

  // Text that cleanTagName reduces to nothing gives an empty list without a request. The query
  // also carries the route's lv3_name, so the server gets the position along with the word.
  const search = useSuggestions(async typed => {
    const word = cleanTagName(typed)
    return word ? searchPositionKeywords({ ...context.auth_info, level3: route.lv3_name, word }) : []
  })
  // Serves both the keyword results and the sheet for custom tags. Emptying the search text is
  // what brings the groups back, so that the member sees the new tag among the chosen ones.
  const add = (name: string) => {
    own.addTag(name)
    search.type('')
    Keyboard.dismiss()
  }

  return (
    <Page pageTitle="技能标签" wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <RecordLoader record={loaded}>
        {() => (
          <>
            <SearchField value={search.text} onChangeText={search.type} placeholder="搜索或添加技能标签" />
            {search.text ? (
              <TagKeywords keyword={cleanTagName(search.text)} names={search.list} onAdd={add} />
            ) : (
              <>
                <ChosenTagsArea
                  checkedTags={own.checkedTags}
                  maxTagLimit={mostTags}
                  showDetail={own.showDetail}
                  onToggleDetail={own.changeDetailClick}
                  onRemoveTag={own.removeTag}
                />
                <ScrollView contentContainerStyle={listEnd}>
                  <CustomTags
                    names={own.customTags}
                    maxCount={mostTags}
                    chosen={chosen}
                    onPress={own.toggleTag}
                    onDelete={own.deleteTag}
                    onAdd={add}
                  />
                  <TagGroups groups={groups} chosen={chosen} onPress={own.toggleTag} />
                </ScrollView>
                <TagSaveBar
                  checkedTags={own.checkedTags}
                  sending={confirming.isSending}
                  onSave={() => void confirming.send(own.checkedTags)}
                />
              </>
            )}
          </>
        )}
      </RecordLoader>
      {route.editMode ? <MissingProfession /> : null}
    </Page>
  )
}
