/*
 * Shows how the parts of panels, dialogs and menus nest, as still pictures: no part is given an
 * `onPress`, so nothing opens or closes here. Layers that would cover a screen are drawn through
 * `onStage`, which confines them to a strip of the page. The two cards with a picture stand in the
 * page without a stage. Words, icons and the box picture are sample content, while the looks come
 * from the imported parts, with a few styles added where a caller would add them.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { iconPictures } from '@/components/icon/iconPictures'
import { BottomMessageBoxParts } from '@/components/overlay/BottomMessageBoxParts'
import { BottomPanelParts, panelMargin } from '@/components/overlay/BottomPanelParts'
import { CardDialogParts } from '@/components/overlay/CardDialogParts'
import { DropdownPanelParts } from '@/components/overlay/DropdownPanelParts'
import { ImageDialogParts } from '@/components/overlay/ImageDialogParts'
import { MaskDialogParts } from '@/components/overlay/MaskDialogParts'
import { ModalMenuParts } from '@/components/overlay/ModalMenuParts'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import box from '@/resource/kit/state/box.png'

/**
 * `Stage` has no height of its own here. Without the prop it is as high as the children that take
 * part in the layout, and those positioned absolutely add nothing, so a sample made up of such
 * layers has to name a height. `overflow` cuts the layers off at its edge. `City` sets a line
 * height of 32 and no height, which makes a one-line chip 32 high with its word in the middle.
 */
const { Stage, Words, City } = makeParts(tokens => ({
  Stage: view(
    { marginHorizontal: -16, overflow: 'hidden', backgroundColor: tokens['common-disabled'] },
    { height: (height: number) => ({ height }) },
  ),
  Words: text({ fontSize: 15, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'] }),
  City: text({
    width: 108,
    borderRadius: 4,
    lineHeight: 32,
    textAlign: 'center',
    color: tokens['common-primary'],
    backgroundColor: tokens['bg-card'],
  }),
}))
/**
 * The height can be left out, as the message box at the end of the list does.
 */
const onStage = (shown: ReactNode, height?: number) => <Stage height={height}>{shown}</Stage>

/**
 * Taken out by name for the first sample alone; the others write the name of their parts in full,
 * since names such as `Content` or `Container` occur in more than one set.
 */
const { PopupLayout, ShadowLayer, PanelContainer, Closer } = BottomPanelParts
/**
 * The same grey as the cross in the first sample, here as a tint because the menu's icons are
 * pictures.
 */
const grey = { tintColor: '#6E727A' } as const
/**
 * Goes with the white text set on the button's label below; a change to a light ground would need
 * another text colour too.
 */
const blue = { marginTop: 24, backgroundColor: '#1963FF' }
/**
 * The label serves as the React key as well, so no two actions may share one. The separator is
 * drawn before each row but the first: two actions give one line between them.
 */
const actions = [
  { icon: iconPictures.share, label: '分享' },
  { icon: iconPictures.bin, label: '删除' },
]
/**
 * Each name is both the key and the text of its chip, so a city listed twice would clash.
 */
const cities = ['全部', '北京', '上海', '广州', '深圳', '杭州']

/**
 * `ImageDialogParts` brings no card of its own to its sample: it borrows `Content` and puts the
 * picture first, where the `CardDialogParts` sample puts it last under the same words. The
 * accessibility labels stand on layers and crosses that hold no text to be read out. The
 * dropdown's overlay gets its opacity of 0.6 by hand, as no animation runs here to set it, and the
 * menu gets its corner, 16 from the top and the right, from the caller's style.
 */
export default [
  {
    name: 'BottomPanelParts',
    states: {
      卡片: onStage(
        <PopupLayout>
          <ShadowLayer accessibilityLabel="关闭弹窗" />
          <PanelContainer style={panelMargin}>
            <Closer accessibilityLabel="关闭">
              <IconPicture kind="close" size={12} color="#6E727A" />
            </Closer>
            <Words>对方同意后，你们就能直接聊天。</Words>
          </PanelContainer>
        </PopupLayout>,
        220,
      ),
    },
  },
  {
    name: 'MaskDialogParts',
    alsoCalled: ['MaskDialog'],
    states: {
      提示: onStage(
        <MaskDialogParts.modalMask>
          <MaskDialogParts.modalDialog style={{ alignItems: 'center', marginTop: 16, paddingBottom: 24 }}>
            <MaskDialogParts.title>同步完成</MaskDialogParts.title>
            <MaskDialogParts.tips>新职位已出现在你的名片上</MaskDialogParts.tips>
            <MaskDialogParts.modalBtn style={blue}>
              <MaskDialogParts.modalBtnText style={{ color: 'white' }}>我知道了</MaskDialogParts.modalBtnText>
            </MaskDialogParts.modalBtn>
          </MaskDialogParts.modalDialog>
        </MaskDialogParts.modalMask>,
        240,
      ),
    },
  },
  {
    name: 'ImageDialogParts',
    states: {
      图片在上: (
        <CardDialogParts.Content>
          <ImageDialogParts.StaticImage source={box} />
          <ImageDialogParts.DialogContainer>
            <ImageDialogParts.TitleUnderImage>还没有收到简历</ImageDialogParts.TitleUnderImage>
          </ImageDialogParts.DialogContainer>
          <ImageDialogParts.DescriptionSub>换一个职位名称试试</ImageDialogParts.DescriptionSub>
        </CardDialogParts.Content>
      ),
    },
  },
  {
    name: 'CardDialogParts',
    states: {
      图片在下: (
        <CardDialogParts.Content>
          <CardDialogParts.DialogTitle>还没有收到简历</CardDialogParts.DialogTitle>
          <CardDialogParts.DialogTip>换一个职位名称试试</CardDialogParts.DialogTip>
          <CardDialogParts.DialogImage source={box} />
        </CardDialogParts.Content>
      ),
    },
  },
  {
    name: 'DropdownPanelParts',
    alsoCalled: ['DropdownPanel'],
    states: {
      筛选: onStage(
        <DropdownPanelParts.wrapper>
          <DropdownPanelParts.overlay accessibilityLabel="关闭弹窗" style={{ opacity: 0.6 }} />
          <DropdownPanelParts.dropdown>
            <DropdownPanelParts.container>
              <DropdownPanelParts.circleWrapper>
                <DropdownPanelParts.circleTitle>城市</DropdownPanelParts.circleTitle>
                <DropdownPanelParts.list style={{ rowGap: 8 }}>
                  {cities.map(city => (
                    <City key={city}>{city}</City>
                  ))}
                </DropdownPanelParts.list>
              </DropdownPanelParts.circleWrapper>
            </DropdownPanelParts.container>
          </DropdownPanelParts.dropdown>
        </DropdownPanelParts.wrapper>,
        230,
      ),
    },
  },
  {
    name: 'ModalMenuParts',
    alsoCalled: ['ModalMenu'],
    states: {
      两行: onStage(
        <>
          <ModalMenuParts.Mask />
          <ModalMenuParts.ModalCon style={{ top: 16, right: 16 }}>
            <ModalMenuParts.ModalInnerCon>
              {actions.map(({ icon, label }, index) => (
                <ModalMenuParts.Con key={label}>
                  {index > 0 && <ModalMenuParts.Separator />}
                  <ModalMenuParts.ItemWrap>
                    <ModalMenuParts.ItemIcon source={icon} style={grey} />
                    <ModalMenuParts.Item>{label}</ModalMenuParts.Item>
                  </ModalMenuParts.ItemWrap>
                </ModalMenuParts.Con>
              ))}
            </ModalMenuParts.ModalInnerCon>
          </ModalMenuParts.ModalCon>
        </>,
        140,
      ),
    },
  },
  {
    name: 'BottomMessageBoxParts',
    alsoCalled: ['BottomMessageBox'],
    states: {
      一行: onStage(
        <>
          <BottomMessageBoxParts.BoxPlaceholder />
          <BottomMessageBoxParts.Container>
            <BottomMessageBoxParts.Box>
              <BottomMessageBoxParts.Message numberOfLines={1}>已为你保存 3 个人脉</BottomMessageBoxParts.Message>
              <BottomMessageBoxParts.Button>
                <BottomMessageBoxParts.ButtonText>去看看</BottomMessageBoxParts.ButtonText>
              </BottomMessageBoxParts.Button>
            </BottomMessageBoxParts.Box>
          </BottomMessageBoxParts.Container>
        </>,
      ),
    },
  },
] satisfies Samples[]
