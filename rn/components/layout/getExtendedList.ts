/** Three times the same in a row, for a carousel without ends. A list of one has nothing to turn. */
export const getExtendedList = <Item>(list: Item[]) => (list.length < 2 ? list : [...list, ...list, ...list])
