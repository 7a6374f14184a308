/*
 * Builds an array of samples for the styles of whole job pages, their headers and a picture popup.
 * Style sets that come from a hook get a small component each, since a hook can run only while
 * rendering; the other sets are written as markup in the array or through a helper. All states
 * pass through `onStage`, and most of the backgrounds share one generated picture. Only
 * PicturePage holds state: a tap on a tab name changes which of its two lists is in view.
 */
import { useState } from 'react'
import { FlatList, Image, Pressable, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { Grey } from '@/components/sample/Grey'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { Text } from '@/core/theme/Text'
import sent from '@/resource/job/detail/sent.png'
import { PromotionHeaderStyles as promotion } from '@/styles/job/PromotionHeaderStyles'
import { SortedTabsPageStyles as sorted } from '@/styles/job/SortedTabsPageStyles'
import { TitleHeaderStyles as title } from '@/styles/job/TitleHeaderStyles'
import { useImagePopupStyles } from '@/styles/job/useImagePopupStyles'
import { usePictureListStyles } from '@/styles/job/usePictureListStyles'
import { usePicturePageStyles } from '@/styles/job/usePicturePageStyles'
import { WaitingBlockStyles as waiting } from '@/styles/job/WaitingBlockStyles'

/**
 * Made once on import and shared by the samples below. 786 by 584 is twice 393 by 292, the aspect
 * ratio of `backgroundImage`, so a picture of that shape fills it without cropping. `bg` in the
 * picture list is flatter, 375 by 234, where the default `cover` mode cuts some of the height.
 */
const wash = washPicture('#0052FF50', '#0052FF10', [786, 584])
/**
 * The strings carry no `key` or `id`, so FlatList falls back to the index as key, which holds as
 * long as the order is fixed.
 */
const jobs = ['产品经理', '数据分析师', '体验设计师']
/**
 * `order` runs from 0 to 39, so the rows are numbered 1 to 40. Both tabs of PicturePage read this
 * same array and differ only in the name put before the number.
 */
const places = Array.from({ length: 40 }, (_, order) => order + 1)

/**
 * Both lists stay mounted, and `shown` only picks a style for each: the hidden one is absolute, so
 * it takes no room from the other, and lies 10,000 to the right. Rendering just the chosen list
 * would lose its scroll position at every switch. The tab names are written in two arrays and in
 * the initial state, and must match exactly: a name in `shown` that no list carries would hide
 * both. The button comes last, so that it is drawn over the end of the list.
 */
function PicturePage() {
  const styles = usePicturePageStyles()
  const [shown, show] = useState('推荐')
  return (
    <View style={styles.wrapper}>
      <Image source={wash} style={styles.backgroundImage} />
      <View style={styles.content}>
        <Text style={styles.title}>为你挑选的机会</Text>
        <View style={styles.subTileContainer}>
          <Text style={styles.subTile}>每天更新</Text>
          <Image source={iconPictures.bars} tintColor="#9A9DAB" style={styles.menuIcon} />
        </View>
      </View>
      <View style={[styles.tabWrappper, { flexDirection: 'row', gap: 16 }]}>
        {['推荐', '最新'].map(name => (
          <Pressable key={name} onPress={() => show(name)}>
            <Grey>{name}</Grey>
          </Pressable>
        ))}
      </View>
      <View style={styles.tabContents}>
        {['推荐', '最新'].map(name => (
          <View key={name} style={name === shown ? styles.tabContentShow : styles.tabContentHide}>
            <FlatList
              data={places}
              renderItem={({ item }) => <Grey style={{ padding: 12 }}>{`${name}的职位${item}`}</Grey>}
            />
          </View>
        ))}
      </View>
      <View style={styles.bottomButtonWrapper}>
        <View style={styles.bottomButton}>
          <Text style={styles.bottomButtonText}>一键投递</Text>
        </View>
      </View>
    </View>
  )
}

/**
 * The fragment puts picture and list straight into the caller's container, which therefore has to
 * give the list its height. The picture lies behind through `zIndex: -1` and shows because the
 * list is transparent; the empty header holds the first job 102 below the top. `raised` moves only
 * the picture, from `top: 0` to -5, not the rows.
 */
function PictureList({ raised }: { raised?: boolean }) {
  const styles = usePictureListStyles()
  return (
    <>
      <Image source={wash} style={raised ? styles.raisedBg : styles.bg} />
      <FlatList
        style={styles.flatList}
        data={jobs}
        ListHeaderComponent={<View style={styles.header} />}
        renderItem={({ item }) => <Grey style={{ padding: 12 }}>{item}</Grey>}
      />
    </>
  )
}

/**
 * Order matters in this column: the pressable has `flex: 1` and takes what the others leave,
 * pushing the cross and the picture to the bottom. In a height of 640 the picture takes 531 and
 * the cross 27, which leaves 82 above them.
 */
function ImagePopup() {
  const styles = useImagePopupStyles()
  return (
    <View style={styles.modalView}>
      <Pressable accessibilityRole="button" accessibilityLabel="关闭" style={styles.modalViewByTouchable} />
      <Image source={iconPictures.close} tintColor="#FFFFFF" style={styles.icon} />
      <View style={styles.imgWarp}>
        <Image source={wash} style={styles.img} />
      </View>
    </View>
  )
}

/**
 * `byBar` goes to both the box and its picture, so the two cannot disagree. Left out, it is
 * undefined in both.
 */
const corner = (byBar?: boolean) => (
  <title.Title>
    <title.Top byBar={byBar}>
      <title.TopBg byBar={byBar} source={wash} />
    </title.Top>
  </title.Title>
)

/**
 * PicturePage and its neighbours appear as elements, not as function calls: a call here would run
 * their hooks outside a render, and React would throw.
 */
const samples: Samples[] = [
  { name: 'usePicturePageStyles', states: { 平常: onStage(<PicturePage />, 460) } },
  {
    name: 'usePictureListStyles',
    states: { 平常: onStage(<PictureList />, 260), 高一些: onStage(<PictureList raised />, 260) },
  },
  { name: 'useImagePopupStyles', states: { 平常: onStage(<ImagePopup />, 640) } },
  {
    name: 'SortedTabsPageStyles',
    states: {
      平常: onStage(
        <sorted.PageWrap>
          <sorted.PageBG>
            <sorted.bgImg source={wash} />
          </sorted.PageBG>
          <sorted.TabWrap>
            <sorted.TabContent>
              <Grey>全部职位</Grey>
            </sorted.TabContent>
            <sorted.OrderOptions>
              <sorted.FilterText>默认排序</sorted.FilterText>
            </sorted.OrderOptions>
          </sorted.TabWrap>
          <sorted.Card>
            <sorted.ContentWrap>
              <Grey>产品经理</Grey>
            </sorted.ContentWrap>
          </sorted.Card>
        </sorted.PageWrap>,
        220,
      ),
    },
  },
  {
    name: 'PromotionHeaderStyles',
    states: {
      平常: onStage(
        <promotion.HeaderWrapper>
          <promotion.ContentWrapper>
            <promotion.PageTitleText>盐粒音画的职位</promotion.PageTitleText>
            <promotion.SubTitle1Text>可通过认证员工投递</promotion.SubTitle1Text>
            <promotion.PromotionPersionView>
              <Image source={{ uri: people.vip.avatar }} style={{ width: 20, height: 20, borderRadius: 10 }} />
              <promotion.PromotionPersionInfo>来自林晚的推广</promotion.PromotionPersionInfo>
            </promotion.PromotionPersionView>
          </promotion.ContentWrapper>
          <promotion.ListFilterContainer>
            <Grey style={{ paddingTop: 12 }}>筛选</Grey>
          </promotion.ListFilterContainer>
        </promotion.HeaderWrapper>,
      ),
    },
  },
  { name: 'TitleHeaderStyles', states: { 平常: onStage(corner(), 100), 随状态栏: onStage(corner(true), 100) } },
  {
    name: 'WaitingBlockStyles',
    states: {
      平常: onStage(
        <waiting.ContentWrap>
          <waiting.ImageWrap>
            <Image source={sent} style={{ width: 96, height: 96 }} />
          </waiting.ImageWrap>
          <waiting.SucccessText>简历已投递</waiting.SucccessText>
          <waiting.WiatText>对方看过后会与你联系，请留意消息</waiting.WiatText>
        </waiting.ContentWrap>,
      ),
    },
  },
]
export default samples
