/** Splits the list wherever the field changes. An empty list is one empty run. */
export function handleHistoryData<Item>(list: Item[], key: keyof Item) {
  let run: Item[] = []
  const runs = [run]
  for (const item of list) {
    if (run[0] && run[0][key] !== item[key]) {
      run = []
      runs.push(run)
    }
    run.push(item)
  }
  return runs
}
