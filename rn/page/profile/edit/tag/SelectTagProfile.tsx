/*
 * Lets the member pick skills for a profile from groups that a search narrows down in place. The
 * page loads the data and owns the selection; TagChoice, mounted once the data is there, owns the
 * search and the sections it leaves. Chosen tags are kept apart from the shown ones, so a tag that
 * the search hides stays chosen and is still sent on saving.
 */
import { useMemo, useState } from 'react'
import { ScrollView } from 'react-native'
import { SearchField } from '@/components/input/SearchField'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { convertRootTags } from '@/page/person/tag/convertRootTags'
import { namesOf, type SkillTagSection } from '@/page/person/tag/skillTags'
import { toGroups } from '@/page/person/tag/toGroups'
import { useTagSelection } from '@/page/person/tag/useTagSelection'
import { ChosenTagsArea } from '@/page/profile/edit/tag/ChosenTagsArea'
import { TagGroups } from '@/page/profile/edit/tag/TagGroups'
import { TagSaveBar } from '@/page/profile/edit/tag/TagSaveBar'
import { mostTags } from '@/page/profile/edit/tag/useOwnTags'
import { usePageLifecycle } from '@/page/profile/edit/tag/usePageLifecycle'
import { useTagPage } from '@/page/profile/edit/tag/useTagPage'
import { useTagSearch } from '@/page/profile/edit/tag/useTagSearch'

/**
 * Field takes the width that is left, so it gives way when Cancel appears beside it on focus.
 */
const { SearchLine, Field, Cancel, CancelText } = makeParts(tokens => ({
  SearchLine: view({ flexDirection: 'row', alignItems: 'center' }),
  Field: view({ flex: 1 }),
  Cancel: touchable({ paddingVertical: 8, paddingRight: 16 }),
  CancelText: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

const listEnd = { paddingBottom: 24 }

/**
 * Both types are derived from the hook, so a change in what useTagPage returns reaches the props
 * below without a second declaration.
 */
type TagPage = ReturnType<typeof useTagPage>
/**
 * The record has no data before it is loaded, but RecordLoader hands its child the loaded value,
 * so the empty case is taken out.
 */
type Loaded = NonNullable<TagPage['loaded']['data']>

/** The choice of skills for a profile, from a tree that a search narrows down. */
export default function SelectTagProfile() {
  const { tokens } = useTheme()
  usePageLifecycle(usePageContext())
  const page = useTagPage()
  // Lives in the page and not in TagChoice, so the choice does not depend on that part staying
  // mounted. It starts from the opening tags, and is told when a save is under way.
  const selection = useTagSelection(mostTags, { first: page.opening, isSaving: page.confirming.isSending })
  return (
    <Page pageTitle="选择标签" wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <RecordLoader record={page.loaded}>
        {data => <TagChoice data={data} selection={selection} confirming={page.confirming} />}
      </RecordLoader>
    </Page>
  )
}

/**
 * Only the sending is taken from the page's hook; the loaded data and the selection come as props
 * of their own.
 */
interface Props extends Pick<TagPage, 'confirming'> {
  data: Loaded
  selection: ReturnType<typeof useTagSelection>
}

/**
 * A component of its own because its state starts from sections: useState reads its first value
 * once, so it must not run before the data has arrived.
 */
function TagChoice({ data: { sections, rules }, selection, confirming }: Props) {
  const { checkedTags, showDetail, toggleTag, removeTag, changeDetailClick } = selection
  // Starts with all sections; from then on useTagSearch replaces them through setShown, while the
  // full sections stay as the source to search in.
  const [shown, setShown] = useState<readonly SkillTagSection[]>(sections)
  const search = useTagSearch(sections, setShown)
  // Only a new search result or new rules rebuild the groups; a tap on a tag changes the selection
  // and reuses them. An empty result shows the notice that nothing was found.
  const groups = useMemo(() => toGroups(convertRootTags(shown, rules)), [shown, rules])
  return (
    <>
      <SearchLine>
        <Field>
          <SearchField
            value={search.searchKeyword}
            onChangeText={search.onSearchChange}
            onFocus={() => search.setIsInputFocus(true)}
            placeholder="搜索标签"
          />
        </Field>
        {search.isInputFocus ? (
          <Cancel onPress={search.cancelSearchText}>
            <CancelText>取消</CancelText>
          </Cancel>
        ) : null}
      </SearchLine>
      <ChosenTagsArea
        checkedTags={checkedTags}
        maxTagLimit={mostTags}
        showDetail={showDetail}
        onToggleDetail={changeDetailClick}
        onRemoveTag={removeTag}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={listEnd}>
        <TagGroups groups={groups} chosen={namesOf(checkedTags)} onPress={toggleTag} />
        {groups.length === 0 ? <BlockLoader status="empty" emptyText="没有找到相关的标签" /> : null}
      </ScrollView>
      <TagSaveBar
        checkedTags={checkedTags}
        sending={confirming.isSending}
        onSave={() => void confirming.send(checkedTags)}
      />
    </>
  )
}
