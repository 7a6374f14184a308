/*
 * Builds sample search fields, headers, buttons and page bodies, and exports them as a list of
 * named states. Functions with a value or a flag produce the variants, and `onStage` wraps the
 * results. The icon and prompt of the tappable box are shared by two samples, and the search
 * button appears again on top of the page bodies. Nothing here reacts to input: a state is fixed
 * by the arguments it was built with.
 */
import type { ReactElement } from 'react'
import { Image, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { Grey } from '@/components/sample/Grey'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { calcBarHeight } from '@/components/scale/design750'
import company from '@/resource/search/company.png'
import { CancelHeaderStyles as cancel } from '@/styles/search/CancelHeaderStyles'
import { SearchBoxLinkStyles } from '@/styles/search/SearchBoxLinkStyles'
import { SearchBoxListStyles as box } from '@/styles/search/SearchBoxListStyles'
import { SearchButtonStyles as button } from '@/styles/search/SearchButtonStyles'
import { SearchPageBodyStyles as page } from '@/styles/search/SearchPageBodyStyles'
import { SuggestionHeaderStyles as suggestion } from '@/styles/search/SuggestionHeaderStyles'
import { TapSearchBoxStyles as tap } from '@/styles/search/TapSearchBoxStyles'

const grey = '#9A9DAB'
const { SearchBoxLink } = SearchBoxLinkStyles
/**
 * Too long for a line by design. It is used for a list item, which is limited to one line by its
 * own part, and for a suggestion, where the limit and the shrinking are set at the place of use.
 */
const long = '一家名字特别长的公司，长到一行怎么也放不下，只好在末尾省略'

/**
 * An empty `value` is falsy, so '' gives the placeholder and no clear button, and '临江' gives the
 * reverse. The two never show together. The field takes `value` as its default only, so typing
 * into it does not swap them.
 */
const boxList = (value: string) => (
  <View style={{ height: 240, padding: 12 }}>
    <box.SearchContainer>
      <box.TextInput accessibilityLabel="搜索学校" defaultValue={value} />
      <box.SearchIcon source={iconPictures.search} tintColor={grey} />
      {value ? (
        <box.SearchClearIcon accessibilityLabel="清空">
          <Image source={iconPictures.close} tintColor={grey} style={{ width: '100%', height: '100%' }} />
        </box.SearchClearIcon>
      ) : (
        <box.Placeholder>搜索学校</box.Placeholder>
      )}
    </box.SearchContainer>
    <box.ListContainer>
      <box.Item>临江理工大学</box.Item>
      <box.ItemSeparator />
      <box.Item>{long}</box.Item>
    </box.ListContainer>
  </View>
)

/**
 * The flag goes to the wrapper and to the text, since each has its own disabled colour. The
 * button's right margin is -8, so with the padding of 16 it ends 8 from the edge.
 */
const searchButton = (disabled = false) => (
  <View style={{ alignItems: 'flex-end', paddingHorizontal: 16 }}>
    <button.SearchBtnWrapper disabled={disabled}>
      <button.SearchBtnText disabled={disabled}>搜索</button.SearchBtnText>
    </button.SearchBtnWrapper>
  </View>
)

/**
 * A fragment without a box, so the parent must supply one. The icon is placed absolutely at 12 and
 * is 16 wide, so it ends at 28, and the box's left padding of 36 starts the text 8 after it.
 */
const tapBox = (
  <>
    <tap.Icon source={iconPictures.search} tintColor={grey} />
    <tap.SearchInput>搜人脉、公司、职位和内容</tap.SearchInput>
  </>
)

/** The boxes are white. */
const onGround = (box: ReactElement) => onStage(<page.Main style={{ padding: 8 }}>{box}</page.Main>)

/**
 * Both bodies are rendered and `show` picks the visible one by name, so `shown` must be 推荐 or 结果.
 * Another word would hide both. `inset` becomes the padding above the button.
 */
const body = (inset: number, shown: string) => (
  <page.Main inset={inset}>
    {searchButton()}
    <page.Content>
      {['推荐', '结果'].map(name => (
        <page.ContentBody key={name} show={name === shown}>
          <Grey style={{ padding: 12 }}>{name}</Grey>
        </page.ContentBody>
      ))}
    </page.Content>
  </page.Main>
)

/**
 * The three page bodies differ in their inset: 12, the height from `calcBarHeight`, and 0. Two of
 * them show the second body, which proves that the hidden first one takes no room.
 */
const samples: Samples[] = [
  { name: 'SearchBoxListStyles', states: { 空的: onStage(boxList('')), 有字: onStage(boxList('临江')) } },
  {
    name: 'SuggestionHeaderStyles',
    states: {
      平常: onStage(
        <>
          <suggestion.SearchHeaderWrapper>
            <suggestion.BackBtn accessibilityLabel="返回">
              <Grey>返回</Grey>
            </suggestion.BackBtn>
          </suggestion.SearchHeaderWrapper>
          {['盐粒音画', long].map(name => (
            <suggestion.SugItem key={name}>
              <suggestion.SugLogo source={company} />
              <Grey numberOfLines={1} style={{ flexShrink: 1 }}>
                {name}
              </Grey>
            </suggestion.SugItem>
          ))}
        </>,
      ),
    },
  },
  {
    name: 'CancelHeaderStyles',
    states: {
      平常: onStage(
        <cancel.SearchHeaderWrapper>
          <cancel.BackBtn accessibilityLabel="返回">
            <Grey>返回</Grey>
          </cancel.BackBtn>
          <cancel.SearchWrapper>
            <cancel.SearchIcon source={iconPictures.search} tintColor={grey} />
            <cancel.SearchInput accessibilityLabel="搜索" defaultValue="产品经理" />
          </cancel.SearchWrapper>
          <cancel.CancelTextWrapper>
            <cancel.CancelText>取消</cancel.CancelText>
          </cancel.CancelTextWrapper>
        </cancel.SearchHeaderWrapper>,
      ),
    },
  },
  {
    name: 'TapSearchBoxStyles',
    states: { 平常: onGround(<tap.BoxView>{tapBox}</tap.BoxView>) },
  },
  { name: 'SearchBoxLinkStyles', states: { 平常: onGround(<SearchBoxLink>{tapBox}</SearchBoxLink>) } },
  { name: 'SearchButtonStyles', states: { 可用: onStage(searchButton()), 不可用: onStage(searchButton(true)) } },
  {
    name: 'SearchPageBodyStyles',
    states: {
      离边十二: onStage(body(12, '推荐'), 120),
      状态栏下: onStage(body(calcBarHeight(), '结果'), 140),
      贴边: onStage(body(0, '结果'), 110),
    },
  },
]
export default samples
