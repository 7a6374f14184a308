/*
 * Shows headers, panels and blocks with sample content on grounds that suit them. Builders take
 * what changes between states, such as the album's count or the text colour, while the rest are
 * fixed elements. Album headers go through `onStage`, everything else through `onLight`.
 */
import { Image, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'
import play from '@/resource/video/play.png'
import { AlbumCoverHeaderStyles as album } from '@/styles/content/AlbumCoverHeaderStyles'
import { FlexContainerStyles as flex } from '@/styles/content/FlexContainerStyles'
import { PanelFooterStyles as panel } from '@/styles/content/PanelFooterStyles'
import { SourceHeaderStyles as source, styles } from '@/styles/content/SourceHeaderStyles'
import { WhiteBlockStyles as white } from '@/styles/content/WhiteBlockStyles'

const cover = { uri: '/api/pictures/post/51001/1.svg' }

/**
 * The count goes to both outer parts as `length` and also picks the content. At 0 the picture's
 * box takes the full height and the button is left out; at 12 the button reads 相册 12. Comparing
 * with `count > 0` matters: a bare 0 would itself be rendered, and React Native does not allow
 * text outside a Text.
 */
const albumHeader = (count: number, isVideo = false) => (
  <album.PageBG length={count}>
    <album.BgBox length={count}>
      <album.BgImgBox accessibilityLabel="相册" style={count === 0 && { height: '100%' }}>
        <album.BgImg source={cover} style={{ height: '100%' }} />
        {isVideo ? <album.PlayImage source={play} resizeMode="contain" /> : null}
      </album.BgImgBox>
    </album.BgBox>
    {count > 0 ? (
      <album.LookAlbumButton>
        <album.LookAlbumImage source={iconPictures.photo} tintColor="#FFFFFF" />
        <album.LookAlbumText>相册 {count}</album.LookAlbumText>
      </album.LookAlbumButton>
    ) : null}
  </album.PageBG>
)

const emptyHeader = (
  <album.PageBGEmpty>
    <album.BgImg source={cover} />
  </album.PageBGEmpty>
)

/**
 * One colour reaches the words through the `textColor` prop and the icons through `tintColor`, so
 * the whole header changes together. The title is cut after one line; the topic may wrap.
 */
const sourceHeader = (textColor: string, title: string, topic: string) => (
  <source.HeaderContent>
    <View style={styles.titleWrapper}>
      <Image source={iconPictures.comment} tintColor={textColor} style={styles.icon} />
      <source.Title numberOfLines={1} textColor={textColor}>
        {title}
      </source.Title>
    </View>
    <source.Desc textColor={textColor}>1,286 位同行参与 · 3 小时前更新</source.Desc>
    <source.TipDesc textColor={textColor}>
      从自己做到让别人做，中间隔着很多次忍住不插手。来说说你的第一次。
    </source.TipDesc>
    <source.From>
      <Image source={iconPictures.link} tintColor={textColor} style={styles.topicIcon} />
      <source.FromText textColor={textColor}>来自话题“{topic}”</source.FromText>
    </source.From>
  </source.HeaderContent>
)

/**
 * Two separate boxes that read as one card: the first rounds the top corners, the second the
 * bottom ones, so nothing may stand between them. The headline's right margin of 48 keeps it away
 * from the wide corner.
 */
const footerPanel = (
  <View style={{ paddingHorizontal: 16 }}>
    <panel.PageContent>
      <View style={{ padding: 15 }}>
        <Text style={{ marginRight: 48, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: '#15161F' }}>
          本周同行在看
        </Text>
        <Text style={{ marginTop: 8, fontSize: 14, lineHeight: 21, color: '#6E727A' }}>
          三家公司调整了远程政策，两个岗位的平均薪资涨了一成。
        </Text>
      </View>
    </panel.PageContent>
    <panel.Footer>
      <panel.FooterContent>
        <panel.FooterText>每周一早上八点更新，也可以在通知里提醒你</panel.FooterText>
        <Image source={iconPictures.right} tintColor="#AFB1BC" style={{ width: 14, height: 14, marginLeft: 12 }} />
      </panel.FooterContent>
    </panel.Footer>
  </View>
)

const whiteBlock = (
  <white.Wrap>
    <Text style={{ fontSize: 15, lineHeight: 23, color: '#15161F' }}>
      圈子里只聊工作，不发广告。第一次来，先介绍一下自己吧。
    </Text>
  </white.Wrap>
)

/**
 * The fixed text sets the measure: a line of 32 with 16 above and below makes 64, the height of
 * the row. The container takes the width that is left.
 */
const filled = (
  <View style={{ flexDirection: 'row', height: 64 }}>
    <flex.container style={{ justifyContent: 'center', backgroundColor: '#E6EEFF' }}>
      <Text style={{ textAlign: 'center', fontSize: 14, color: '#0052FF' }}>占满剩下的宽度</Text>
    </flex.container>
    <Text style={{ padding: 16, fontSize: 14, lineHeight: 32, color: '#6E727A' }}>固定</Text>
  </View>
)

/**
 * The long source header is the one with white text, so it needs the dark ground to be readable.
 */
const samples: Samples[] = [
  {
    name: 'AlbumCoverHeaderStyles',
    states: {
      有相册: onStage(albumHeader(12)),
      视频: onStage(albumHeader(3, true)),
      没有相册: onStage(albumHeader(0)),
      固定高度: onStage(emptyHeader),
    },
  },
  {
    name: 'SourceHeaderStyles',
    states: {
      浅底: onLight(sourceHeader('#15161F', '第一次带团队，最难的是什么', '新手经理人')),
      长文字: onLight(
        sourceHeader(
          '#FFFFFF',
          '从一个人干活到带二十个人，中间到底要学会放下什么',
          '新手经理人的第一年：从自己做到让别人做，再到敢让别人做错',
        ),
        { ground: '#262066' },
      ),
    },
  },
  { name: 'PanelFooterStyles', states: { 周报: onLight(footerPanel, { ground: '#F4F5FA' }) } },
  { name: 'WhiteBlockStyles', states: { 公告: onLight(whiteBlock, { ground: '#F4F5FA' }) } },
  { name: 'FlexContainerStyles', states: { 一行里: onLight(filled) } },
]
export default samples
