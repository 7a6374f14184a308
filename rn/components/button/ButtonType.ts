export type ButtonSize = 'xs' | 's' | 'm' | 'l' | 'xl'
export type ButtonWidth = 'fixed' | 'exact' | 'block'
export type ButtonColor = 'black' | 'blue' | 'gray' | 'gold' | 'white'

/** A button's whole look in one name: size, width rule and colour. */
export type ButtonType = 'default' | `button_${ButtonSize}_${ButtonWidth}_${ButtonColor}_round`
