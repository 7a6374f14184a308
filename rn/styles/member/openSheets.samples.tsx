/*
 * Shows the membership sheets, dialogs, banners and entries with made-up content, as a list that
 * pairs the name of a style set with one or more named states. Samples borrow parts from each
 * other: Intro.SubTitle, for one, is the filler text in five samples besides its own, so a change
 * to one set can show under other names. Four sets have no entry of their own and appear only
 * inside another's sample: the header band, the section page, the page body and the countdown on a
 * picture. Where onStage wraps a state, some calls also pass it a number.
 */
import { View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import close from '@/resource/kit/icon/close.png'
import crown from '@/resource/kit/icon/crown.png'
import right from '@/resource/kit/icon/right.png'
import desk from '@/resource/kit/scene/desk.png'
import skyline from '@/resource/kit/scene/skyline.png'
import { BodySheetStyles as Sheet } from '@/styles/member/BodySheetStyles'
import { BuyButtonStyles as Buy } from '@/styles/member/BuyButtonStyles'
import { ContentListStyles as Content } from '@/styles/member/ContentListStyles'
import { CountdownBannerStyles as Banner } from '@/styles/member/CountdownBannerStyles'
import { CountdownStyles as Countdown } from '@/styles/member/CountdownStyles'
import { DarkTipBarStyles as Dark } from '@/styles/member/DarkTipBarStyles'
import { DialogButtonsStyles as Question } from '@/styles/member/DialogButtonsStyles'
import { EntryTileStyles as Tile } from '@/styles/member/EntryTileStyles'
import { FloatingEntryStyles as Floating } from '@/styles/member/FloatingEntryStyles'
import { FullScreenLayerStyles as Layer } from '@/styles/member/FullScreenLayerStyles'
import { GoldDialogStyles as Gold } from '@/styles/member/GoldDialogStyles'
import { HeaderBandStyles as Band } from '@/styles/member/HeaderBandStyles'
import { IntroModuleStyles as Intro } from '@/styles/member/IntroModuleStyles'
import { LandingPageStyles as Landing } from '@/styles/member/LandingPageStyles'
import { ListCardStyles as Card } from '@/styles/member/ListCardStyles'
import { MessagePanelStyles as Message } from '@/styles/member/MessagePanelStyles'
import { PageBodyStyles as Body } from '@/styles/member/PageBodyStyles'
import { PageGroundStyles as Ground } from '@/styles/member/PageGroundStyles'
import { PayCellStyles as PayCell } from '@/styles/member/PayCellStyles'
import { PicturePanelStyles as Panel } from '@/styles/member/PicturePanelStyles'
import { PinkStripStyles as Pink } from '@/styles/member/PinkStripStyles'
import { RightColumnStyles as Column } from '@/styles/member/RightColumnStyles'
import { SectionPageStyles as Section } from '@/styles/member/SectionPageStyles'
import { TitledSheetStyles as Titled } from '@/styles/member/TitledSheetStyles'

/**
 * Reads as 00:04:59: both countdowns put a colon before a value whose place is above 0, so three
 * values get two colons. They are strings, as numbers would lose the leading zeros. They are React
 * keys too and must differ; 00, 04, 04 would give two children the same key. Each value shares a
 * View with its colon, so that one key covers the pair, and that View needs its own row direction,
 * because React Native stacks children in a column by default.
 */
const clock = ['00', '04', '59']

const samples: Samples[] = [
  {
    name: 'BuyButtonStyles',
    states: {
      平常: (
        <Buy.BuyButtonGroupStyle>
          <Buy.BuyButtonStyle>立即开通</Buy.BuyButtonStyle>
        </Buy.BuyButtonGroupStyle>
      ),
    },
  },
  {
    name: 'PicturePanelStyles',
    states: {
      平常: (
        <View>
          <Panel.IMG source={desk} resizeMode="contain" />
          <Panel.Title>会员已开通</Panel.Title>
          <Panel.Desc>现在就能查看全部访客</Panel.Desc>
          <Panel.Btn>
            <Panel.BtnText>去看看</Panel.BtnText>
          </Panel.Btn>
        </View>
      ),
    },
  },
  {
    name: 'BodySheetStyles',
    states: {
      在深色页头上: onStage(
        <>
          <Band.Main />
          <Sheet.Main>
            <Sheet.Content>
              <Section.Main>
                <Section.Title>专属服务</Section.Title>
              </Section.Main>
            </Sheet.Content>
          </Sheet.Main>
        </>,
        160,
      ),
    },
  },
  {
    name: 'ListCardStyles',
    states: {
      平常: (
        <Card.CardWrap>
          <Card.Card>
            <Card.Icon source={crown} tintColor="#AD6500" />
            <Card.CardInfo>
              <Card.Tag>VIP会员</Card.Tag>
              <Card.Desc>每月 30 次人脉解锁</Card.Desc>
            </Card.CardInfo>
            <Card.CardGrade>
              <Card.Tag>推荐</Card.Tag>
            </Card.CardGrade>
          </Card.Card>
        </Card.CardWrap>
      ),
    },
  },
  {
    name: 'MessagePanelStyles',
    states: {
      平常: (
        <Message.container>
          <Message.messageContainer>
            <Message.icon size={18} source={crown} tintColor="#AD6500" />
            <Message.message>解锁之后，可以查看对方的完整资料</Message.message>
          </Message.messageContainer>
          <Message.buttonWrap>
            <Buy.BuyButtonGroupStyle style={{ paddingHorizontal: 32 }}>
              <Buy.BuyButtonStyle>解锁</Buy.BuyButtonStyle>
            </Buy.BuyButtonGroupStyle>
          </Message.buttonWrap>
          <Message.closer accessibilityLabel="关闭">
            <Message.closerImage source={close} tintColor="#9a9dab" />
          </Message.closer>
          <Message.bottomBorder />
        </Message.container>
      ),
    },
  },
  {
    name: 'CountdownStyles',
    states: {
      一行: (
        <Countdown.Main>
          <Countdown.Title>距结束</Countdown.Title>
          {clock.map((time, place) => (
            <View key={time} style={{ flexDirection: 'row' }}>
              {place > 0 ? (
                <Countdown.TimeItemDividerWrap>
                  <Countdown.TimeItemDivider>:</Countdown.TimeItemDivider>
                </Countdown.TimeItemDividerWrap>
              ) : null}
              <Countdown.TimeItemWrap>
                <Countdown.TimeItem>{time}</Countdown.TimeItem>
              </Countdown.TimeItemWrap>
            </View>
          ))}
          <Countdown.PostTitle>后恢复原价</Countdown.PostTitle>
        </Countdown.Main>
      ),
      在图片上: (
        <Banner.Main style={{ backgroundColor: '#8A3B12' }}>
          <Banner.Title>距结束</Banner.Title>
          {clock.map((time, place) => (
            <View key={time} style={{ flexDirection: 'row' }}>
              {place > 0 ? <Banner.TimeItemDivider>:</Banner.TimeItemDivider> : null}
              <Banner.TimeItem>{time}</Banner.TimeItem>
            </View>
          ))}
        </Banner.Main>
      ),
    },
  },
  {
    name: 'FloatingEntryStyles',
    states: {
      被盖住的入口: onStage(
        <Body.Main>
          <Floating.EntryWrap accessibilityLabel="活动">
            <Floating.Entry source={skyline} />
          </Floating.EntryWrap>
          <Floating.Main />
        </Body.Main>,
        200,
      ),
    },
  },
  {
    name: 'LandingPageStyles',
    states: {
      平常: onStage(
        <Landing.Main>
          <Landing.ContentList>
            <Landing.Header>
              <Landing.Title style={{ color: '#15161f' }}>专家一对一</Landing.Title>
              <Landing.SubTitle style={{ color: '#15161f' }}>半小时理清职业方向</Landing.SubTitle>
            </Landing.Header>
          </Landing.ContentList>
          <Landing.Footer />
        </Landing.Main>,
        200,
      ),
    },
  },
  {
    name: 'GoldDialogStyles',
    states: {
      中奖: (
        <Gold.DialogContent>
          <Gold.DialogTitle>恭喜你获得折扣</Gold.DialogTitle>
          <Gold.DialogSubTitle>十分钟内开通有效</Gold.DialogSubTitle>
          <Gold.DialogImgWrap />
          <Gold.DialogBtn>
            <Gold.DialogBtnText>立即使用</Gold.DialogBtnText>
          </Gold.DialogBtn>
        </Gold.DialogContent>
      ),
    },
  },
  {
    name: 'DialogButtonsStyles',
    states: {
      一个问题: (
        <View>
          <Question.Title>确定放弃优惠吗？</Question.Title>
          <Question.Desc>离开之后，折扣不再保留</Question.Desc>
          <Question.ButtonGroup>
            <Question.CancelButton>
              <Question.CancelText>放弃</Question.CancelText>
            </Question.CancelButton>
            <Question.OkButton>
              <Question.OkText>继续</Question.OkText>
            </Question.OkButton>
          </Question.ButtonGroup>
        </View>
      ),
    },
  },
  {
    name: 'DarkTipBarStyles',
    states: {
      平常: onStage(
        <Dark.Wrapper>
          <Dark.Main>
            <Dark.Content>
              <Dark.Title>本周有 12 位新线索</Dark.Title>
              <Dark.Desc>其中 3 位正在找供应商</Dark.Desc>
            </Dark.Content>
            <Dark.Btn>
              <Dark.BtnText>查看</Dark.BtnText>
            </Dark.Btn>
            <Dark.CloseView accessibilityLabel="关闭">
              <Dark.Close source={close} tintColor="#fff" />
            </Dark.CloseView>
          </Dark.Main>
        </Dark.Wrapper>,
      ),
    },
  },
  {
    name: 'EntryTileStyles',
    states: {
      两个: (
        <Tile.Main>
          {['购买记录', '我的权益'].map((title, place) => (
            <Tile.Item key={title} is_first={place === 0} style={{ borderWidth: 1, borderColor: '#EDCD9F' }}>
              <Tile.Left>
                <Tile.TitleWrapper>
                  <Tile.Title>{title}</Tile.Title>
                  <Tile.Arrow source={right} tintColor="#9a9dab" />
                </Tile.TitleWrapper>
                <Tile.Desc numberOfLines={1}>随时查看</Tile.Desc>
              </Tile.Left>
              <Tile.Icon source={crown} tintColor="#AD6500" />
            </Tile.Item>
          ))}
        </Tile.Main>
      ),
    },
  },
  {
    name: 'ContentListStyles',
    states: {
      平常: onStage(
        <Content.Main>
          <Content.ContentList>
            <Content.ScrollBody>
              <Content.Title>新手教程</Content.Title>
            </Content.ScrollBody>
          </Content.ContentList>
          <Content.Footer />
        </Content.Main>,
        140,
      ),
    },
  },
  {
    name: 'RightColumnStyles',
    states: {
      上下: (
        <Column.Main style={{ height: 64 }}>
          <Column.Top>
            <Intro.SubTitle>今天</Intro.SubTitle>
          </Column.Top>
          <Column.Bottom>
            <Intro.SubTitle>查看</Intro.SubTitle>
          </Column.Bottom>
        </Column.Main>
      ),
    },
  },
  {
    name: 'TitledSheetStyles',
    states: {
      平常: (
        <Titled.Content style={{ height: 220 }}>
          <Titled.TitleWrapper>
            <Titled.TitleText>购买须知</Titled.TitleText>
            <Titled.TitleCloseBtn accessibilityLabel="关闭">
              <Message.closerImage source={close} tintColor="#9a9dab" />
            </Titled.TitleCloseBtn>
          </Titled.TitleWrapper>
          <Titled.Line />
          <Titled.BodyWrapper />
          <Titled.FooterWrapper>
            <Intro.SubTitle>取消</Intro.SubTitle>
            <Intro.SubTitle>确定</Intro.SubTitle>
          </Titled.FooterWrapper>
        </Titled.Content>
      ),
    },
  },
  {
    name: 'PinkStripStyles',
    states: {
      平常: (
        <Pink.Main>
          <Pink.TitleWrap>
            <Pink.Title>限时特惠</Pink.Title>
          </Pink.TitleWrap>
          <Pink.LineWrap>
            <Pink.Line />
            <Pink.LineText>今晚截止</Pink.LineText>
          </Pink.LineWrap>
        </Pink.Main>
      ),
    },
  },
  {
    name: 'IntroModuleStyles',
    states: {
      平常: (
        <Intro.Module>
          <Intro.ModuleTitle>服务说明</Intro.ModuleTitle>
          <Intro.IntroText>开通之后立即生效，到期前三天会提醒你。</Intro.IntroText>
          <Intro.SubTitleView>
            <Intro.SubTitle>查看全部</Intro.SubTitle>
            <Intro.Arrow source={right} tintColor="#9a9dab" />
          </Intro.SubTitleView>
        </Intro.Module>
      ),
    },
  },
  {
    name: 'PageGroundStyles',
    states: {
      页头图片: onStage(
        <View style={{ height: 200, overflow: 'hidden' }}>
          <Ground.HeaderImage isEquity source={skyline} />
          <View style={{ height: 120 }} />
          <Ground.GreyBody>
            <Ground.GreyContent>
              <Intro.SubTitle>权益列表</Intro.SubTitle>
            </Ground.GreyContent>
          </Ground.GreyBody>
        </View>,
      ),
    },
  },
  {
    name: 'FullScreenLayerStyles',
    states: {
      平常: onStage(
        <Layer.Main>
          <Intro.SubTitle>活动即将开始</Intro.SubTitle>
        </Layer.Main>,
        160,
      ),
    },
  },
  {
    name: 'PayCellStyles',
    states: {
      两行: (
        <View>
          {['微信支付', '支付宝'].map((name, place) => (
            <PayCell.Container key={name} isFirst={place === 0}>
              <PayCell.Body>
                <Intro.SubTitle>{name}</Intro.SubTitle>
              </PayCell.Body>
            </PayCell.Container>
          ))}
        </View>
      ),
    },
  },
]

/**
 * The elements are built once, when the module loads, and hold no state, so the countdowns stand
 * still. No press handler is passed to a button either; the samples are there for their looks.
 * Touchable parts that show just a picture, such as the closers and the floating entry, carry an
 * accessibilityLabel, since they have no text to be read aloud. Tints and several grounds are
 * fixed colours that don't follow the theme, so a sample seen in dark mode can mix them with
 * colours that do.
 */
export default samples
