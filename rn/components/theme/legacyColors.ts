// Older than the palette; tables and a few old screens still wear them.
export const Font_Blue = '#1BA0FC'
export const Font_Black = '#333333'
export const Font_Grey = '#909DA3'
export const Font_LightGrey = '#B7C3C9'
export const Font_Red = '#E64340'
export const Font_999 = '#999999'
export const Font_TableTitleColor = '#081424'
export const Font_TableTitleColorList = ['#081424', '#7E8390']
export const Font_TableValueColor = '#798b9a'
export const Font_TablePlaceholderColor = '#c7c7c7'
export const BG_Grey = '#F7F7F7'
export const BG_Section = '#F2F6F7'
