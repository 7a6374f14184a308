/*
 * Shows the chooser styles at work, each in a small component that keeps its own selection in
 * state. A press stores the index or name, and the next render compares it with each entry to pick
 * the selected styles. The sample list at the end wraps these components in `onLight`, with props
 * that bring out the variants.
 */
import { useState } from 'react'
import { Image, ScrollView, View } from 'react-native'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'
import { svgPicture } from '@/components/sample/svgPicture'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { isIOS } from '@/core/device/isIOS'
import { Text } from '@/core/theme/Text'
import { OptionButtonGridStyles as option } from '@/styles/alumni/OptionButtonGridStyles'
import school from '@/styles/alumni/SchoolSwitcherStyles'
import frame from '@/styles/alumni/SwiperFrameStyles'
import panel from '@/styles/alumni/TabPanelVisibilityStyles'
import tabs from '@/styles/alumni/TextTabRowStyles'

/**
 * The second name is long on purpose of layout: it runs past the 130 points of `nameMaxWidth` and
 * is cut to one line. Names serve as React keys, so they must differ.
 */
const schools = [
  { name: '临江理工大学', alumni: '12,806 位校友', logo: 306 },
  { name: '中欧国际工商管理与公共政策联合研究院', alumni: '342 位校友', logo: 308 },
  { name: '东滩大学', alumni: '9,120 位校友', logo: 304 },
]

/**
 * `large` swaps only the wrapper, icon and name entries; the others serve both sizes. The
 * `minWidth` of 100% lets the blue ground fill the bar even when the schools are narrower than the
 * screen.
 */
function Schools({ large = false }) {
  const [chosen, choose] = useState(0)
  return (
    <ScrollView horizontal contentContainerStyle={[large ? school.wrapper2 : school.wrapper, { minWidth: '100%' }]}>
      {schools.map(({ name, alumni, logo }, index) => {
        // One flag drives the ground, both text colours and the pointer, so they cannot disagree.
        const isChosen = index === chosen
        // The pointer is a sibling of the button, not its child, so that `bottom: 0` refers to the
        // wrapper. It fills the lower 6 of the 12 points of bottom padding, which leaves 6 between
        // it and the button.
        return (
          <View key={name} style={school.itemWrapper}>
            <KTTouchableOpacity style={[school.item, isChosen && school.itemSelect]} onPress={() => choose(index)}>
              <Image source={{ uri: `/api/pictures/company/${logo}.svg` }} style={large ? school.icon2 : school.icon} />
              <View style={school.right}>
                <Text
                  numberOfLines={1}
                  style={[large ? school.name2 : school.name, school.nameMaxWidth, isChosen && school.nameSelect]}
                >
                  {name}
                </Text>
                <Text style={[school.alumniNum, isChosen && school.alumniNumSelect]}>{alumni}</Text>
              </View>
            </KTTouchableOpacity>
            {isChosen ? <Image source={pointer} style={school.triangle} /> : null}
          </View>
        )
      })}
    </ScrollView>
  )
}

/**
 * Drawn at 22 by 6, the size of `school.triangle`, so it is not stretched. The tip lies at x = 5 +
 * 6 = 11, the middle of the width.
 */
const pointer = svgPicture(
  '<svg xmlns="http://www.w3.org/2000/svg" width="22" height="6"><path d="M5 6l6-6 6 6z" fill="#fff"/></svg>',
)

/**
 * Each name is label, key and selection value at once, so no two may be equal.
 */
const names = ['动态', '校友', '职位', '活动']

/**
 * With panels, all four stay mounted and only their style changes, which is what keeps their
 * state. The hidden ones are absolute and take no room; the box of 64 clips the shown one, whose
 * `minHeight` is that of the whole screen.
 */
function Tabs({ withPanels = false }) {
  // Must be one of `names`, or no tab would start out selected and no panel would show.
  const [chosen, choose] = useState('动态')
  return (
    <>
      <View style={tabs.wrapper}>
        {names.map(name => (
          <Text key={name} style={[tabs.item, name === chosen && tabs.select]} onPress={() => choose(name)}>
            {name}
          </Text>
        ))}
      </View>
      {withPanels ? (
        <View style={{ height: 64, overflow: 'hidden' }}>
          {names.map(name => (
            <View key={name} style={name === chosen ? panel.ListShowStyle : panel.ListHideStyle}>
              <Text style={{ padding: 16, fontSize: 14, color: '#6E727A' }}>最新的{name}，换走再回来还在原处</Text>
            </View>
          ))}
        </View>
      ) : null}
    </>
  )
}

/**
 * `look` gathers the props besides `names`: `hasEllipsis` goes to the button, `inactiveTextColor`
 * to its text. The parameter `names` hides the tab names of the module.
 */
function Options({ names, ...look }: { names: string[]; hasEllipsis?: boolean; inactiveTextColor?: string }) {
  // Read on the first render alone; a later change of `names` does not reset the choice.
  const [chosen, choose] = useState(names[0])
  return (
    <View style={{ marginHorizontal: 16 }}>
      <option.BtnList>
        {names.map(name => (
          <option.BtnItem
            key={name}
            isActive={name === chosen}
            hasEllipsis={look.hasEllipsis}
            onPress={() => choose(name)}
          >
            <option.BtnText
              numberOfLines={1}
              isActive={name === chosen}
              inactiveTextColor={look.inactiveTextColor}
              isAndroid={!isIOS()}
            >
              {name}
            </option.BtnText>
          </option.BtnItem>
        ))}
      </option.BtnList>
    </View>
  )
}

const grades = ['2014 级', '2015 级', '2016 级', '2017 级', '2018 级']
/**
 * Labels of unequal length: with `hasEllipsis` each button is held at 30% and the text is cut,
 * without it the button grows with its text.
 */
const colleges = ['计算机学院', '人文与社会科学学院', '外语学院', '生物医学工程与仪器科学学院']
/**
 * Reaches the upper limit on a screen 375 wide: 29 characters at 12 points are 348, more than a
 * row holds. The button stops at 97%, which with its gap of 3% makes one full row.
 */
const joint = '国际工商管理与公共政策联合研究院（临江校区与东滩校区共建）'

const samples: Samples[] = [
  { name: 'SchoolSwitcherStyles', states: { 紧凑: onLight(<Schools />), 大: onLight(<Schools large />) } },
  {
    name: 'SwiperFrameStyles',
    states: {
      左边圆角: onLight(
        <View style={{ height: 120, paddingLeft: 16 }}>
          <View style={[frame.swpier, { padding: 16 }]}>
            <Text style={{ fontSize: 14, color: '#6E727A' }}>往左滑，看下一所学校</Text>
          </View>
        </View>,
      ),
    },
  },
  {
    name: 'OptionButtonGridStyles',
    states: {
      年级: onLight(<Options names={grades} />),
      不超过三分之一: onLight(<Options names={colleges} hasEllipsis />),
      随字变宽: onLight(<Options names={[...colleges, joint]} inactiveTextColor="#15161F" />),
    },
  },
  { name: 'TextTabRowStyles', states: { 四个: onLight(<Tabs />, { ground: '#F4F5FA' }) } },
  { name: 'TabPanelVisibilityStyles', states: { 各有一页: onLight(<Tabs withPanels />, { ground: '#F4F5FA' }) } },
]
export default samples
