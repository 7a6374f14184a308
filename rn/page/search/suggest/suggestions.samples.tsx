/*
 * Sample states for the list of suggestions, for a single row and for the tags of people, gathered
 * in the array that is exported as default. The list samples build a store for one type of search
 * and hand it on with a typed text. Rows and tags get fixed values instead, and the tags take
 * their colours and their press from the same functions as real ones.
 */
import { useState } from 'react'
import { Image, View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { SearchSuggestList } from '@/page/search/suggest/SearchSuggestList'
import { SuggestionStore } from '@/page/search/suggest/SuggestionStore'
import { SugRow } from '@/page/search/suggest/SugRow'
import { getTagMeta, handleTagPress } from '@/page/search/suggest/tagLook'

const { Tag, Label } = makeParts(() => ({
  Tag: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
  }),
  Label: text({ fontSize: 12, lineHeight: 17 }),
}))

const long = '数据平台与基础设施方向的高级产品经理，最好也懂一点运营'
const press = () => {}

function SuggestionsFor({ ptype, typed }: { ptype: string; typed: string }) {
  // Built in the initializer, which runs once for a mounted component, so that each render hands
  // the list the same store. Built in the body, it would be new with every render and start empty.
  const [store] = useState(() => new SuggestionStore(ptype))
  return (
    <View style={{ height: 420 }}>
      <SearchSuggestList sugStore={store} searchValue={typed} onSugSearch={press} />
    </View>
  )
}

function PeopleTag({ type, label }: { type: string; label: string }) {
  const { colorConfig, iconUrl } = getTagMeta(type, label)
  // The route has a query already, as handleTagPress appends its own with an ampersand and not
  // with a question mark.
  const item = { tag_type: type, tag_text: label, url: 'vornkelto://rct?component=NetworkTagDetail' }
  return (
    <Tag
      style={{ backgroundColor: colorConfig.backgroundColor }}
      onPress={() => handleTagPress({ item, react_id: '' })}
    >
      {iconUrl ? <Image source={{ uri: iconUrl }} style={{ width: 14, height: 14 }} /> : null}
      <Label style={{ color: colorConfig.color }}>{label}</Label>
    </Tag>
  )
}

const samples: Samples[] = [
  {
    name: 'SearchSuggestList',
    states: {
      找人: <SuggestionsFor ptype="contact" typed="产品" />,
      找公司: <SuggestionsFor ptype="company_account" typed="数据" />,
      没有推荐词: <SuggestionsFor ptype="job" typed={long} />,
    },
  },
  {
    name: 'SugRow',
    states: {
      长文字: (
        <SugRow item={{ text: long, tag: '人脉专场', description: long, new_join_cnt: 3 }} index={0} onPress={press} />
      ),
      没有新人: <SugRow item={{ text: '产品经理人脉', tag: '人脉专场' }} index={0} onPress={press} />,
    },
  },
  {
    name: 'getTagMeta',
    inline: true,
    states: {
      智能标签: <PeopleTag type="ai_tag" label="增长" />,
      公司: <PeopleTag type="company" label="鹿栈数据" />,
      校友: <PeopleTag type="school" label="北野大学" />,
      别的: <PeopleTag type="x" label="夜跑" />,
    },
  },
]
export default samples
