/*
 * Builds an array of samples for the styles of job lists, each entry pairing a style set's name
 * with named states and the element that shows each state. The elements are created once, on
 * import, but PersonCard runs its style hook only when it is rendered. Some states go through
 * `onStage`, a few of them with a number, while the count list, the subtitle header and the person
 * cards stand in the array as they are. One overlong text is shared wherever a name has to be cut
 * off.
 */
import { Image, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { Grey } from '@/components/sample/Grey'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'
import emptyList from '@/resource/kit/state/emptyList.png'
import { CountListStyles as counts } from '@/styles/job/CountListStyles'
import { EmptyListStyles as noRows } from '@/styles/job/EmptyListStyles'
import { EmptyViewStyles as empty } from '@/styles/job/EmptyViewStyles'
import { ListFooterStyles as footer } from '@/styles/job/ListFooterStyles'
import { LoadMorePageStyles as page } from '@/styles/job/LoadMorePageStyles'
import { PageWrapperStyles } from '@/styles/job/PageWrapperStyles'
import { SubTitleHeaderStyles as header } from '@/styles/job/SubTitleHeaderStyles'
import { usePersonCardStyles } from '@/styles/job/usePersonCardStyles'

/**
 * Tests truncation, so each place that draws it sets `numberOfLines={1}`; without that it would
 * wrap and make the row taller. Its 27 characters at the card name's size of 16 need about 432,
 * while a card 375 wide has 359 inside its padding, before the avatar and the right column take
 * their share.
 */
const long = '一个特别长的名字，长到一行怎么也放不下，只好在末尾省略'

/**
 * A plain function, not a component: it uses no hook, and its two calls stand as separate
 * children, so they need no key. The count is not grouped, so 1000 reads "1000 个职位".
 */
const countRow = (name: string, count: number) => (
  <counts.ItemWrapper>
    <counts.ItemName numberOfLines={1}>{name}</counts.ItemName>
    <counts.ItemCount>{`${count} 个职位`}</counts.ItemCount>
  </counts.ItemWrapper>
)

/**
 * A component, because the hook must run during a render and the samples array is built outside of
 * one. Only the name varies; the rest is fixed. The inner view needs `flex: 1`: `content` is a
 * row, and without it the column would be as wide as its longest text, so a long name would run
 * under the right side instead of ending in dots. In the style arrays the later entry wins:
 * `tagActive` changes just the background and keeps the size from `tag`.
 */
function PersonCard({ name }: { name: string }) {
  const styles = usePersonCardStyles()
  return (
    <View style={styles.root}>
      <Image source={{ uri: people.recruiter.avatar }} style={styles.avatar} />
      <View style={styles.content}>
        <View style={{ flex: 1 }}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.position}>
            盐粒音画 · 招聘经理
          </Text>
          <Text numberOfLines={1} style={styles.greet}>
            你好，看了你的资料，想和你聊聊产品经理的机会
          </Text>
          <View style={styles.tags}>
            <View style={styles.tag}>
              <Text style={styles.tagText}>急招</Text>
            </View>
            <View style={[styles.tag, styles.tagActive]}>
              <Text style={[styles.tagText, styles.tagTextActive]}>刚刚活跃</Text>
            </View>
          </View>
        </View>
      </View>
      <View style={styles.right}>
        <Text style={styles.time}>3 分钟前</Text>
        <Image source={iconPictures.comment} tintColor="#0052FF" resizeMode="contain" style={styles.chat} />
      </View>
    </View>
  )
}

/**
 * State names are object keys, so a repeated one within an entry would silently replace the
 * earlier. In the second `LoadMorePageStyles` state, `hide` is the number 1, not a boolean, and
 * the title and line are left out along with it.
 */
const samples: Samples[] = [
  {
    name: 'ListFooterStyles',
    states: {
      平常: onStage(
        <footer.Footer>
          <footer.FooterText>没有更多了</footer.FooterText>
        </footer.Footer>,
      ),
      高: onStage(
        <footer.Footer high>
          <footer.FooterText>点击加载更多</footer.FooterText>
        </footer.Footer>,
      ),
      没有内容: onStage(<footer.EmptyText>还没有职位</footer.EmptyText>),
    },
  },
  {
    name: 'EmptyViewStyles',
    states: {
      平常: onStage(
        <empty.EmptyView style={{ paddingTop: 24 }}>
          <empty.EmptyImage source={emptyList} />
          <empty.EmptyText>没有更多职位了</empty.EmptyText>
          <empty.EmptySubText>换个条件试试</empty.EmptySubText>
        </empty.EmptyView>,
      ),
    },
  },
  {
    name: 'EmptyListStyles',
    states: {
      平常: onStage(
        <noRows.ListWrapper>
          <noRows.Main>
            <noRows.IMG source={emptyList} />
            <noRows.Desc>还没有职位</noRows.Desc>
          </noRows.Main>
        </noRows.ListWrapper>,
        300,
      ),
    },
  },
  {
    name: 'CountListStyles',
    states: {
      平常: (
        <counts.Container>
          <counts.Title>按公司查看</counts.Title>
          {countRow('盐粒音画', 25)}
          {countRow(long, 1000)}
        </counts.Container>
      ),
    },
  },
  {
    name: 'SubTitleHeaderStyles',
    states: {
      平常: (
        <header.Container>
          <header.HeaderWrapper>
            <header.Title>推荐职位</header.Title>
            <header.SubWrapper>
              <header.SubTitleWrapper>
                <header.SubTitle numberOfLines={1}>{long}</header.SubTitle>
                <header.SubTitleIcon source={iconPictures.right} tintColor="#9A9DAB" />
              </header.SubTitleWrapper>
            </header.SubWrapper>
          </header.HeaderWrapper>
        </header.Container>
      ),
    },
  },
  {
    name: 'LoadMorePageStyles',
    states: {
      平常: onStage(
        <page.Wrap>
          <page.TitleRight style={{ top: 48 }}>完成</page.TitleRight>
          <page.lineView />
          <page.LoadMore>
            <page.LoadMoreContent>
              <page.LoadMoreText>加载更多</page.LoadMoreText>
            </page.LoadMoreContent>
          </page.LoadMore>
        </page.Wrap>,
        160,
      ),
      没有标题栏: onStage(
        <page.Wrap hide={1}>
          <page.LoadMore>
            <page.LoadMoreContent>
              <page.LoadMoreText>加载更多</page.LoadMoreText>
            </page.LoadMoreContent>
          </page.LoadMore>
        </page.Wrap>,
        60,
      ),
    },
  },
  {
    name: 'PageWrapperStyles',
    states: {
      平常: onStage(
        <PageWrapperStyles.Wrapper>
          <Grey>内容</Grey>
        </PageWrapperStyles.Wrapper>,
        60,
      ),
    },
  },
  { name: 'usePersonCardStyles', states: { 平常: <PersonCard name="许念安" />, 长名: <PersonCard name={long} /> } },
]
export default samples
