/** Labels that hold one of these are words or ranges, and need room. */
const longLabels = ['Free Size', 'mths', 'yrs', '-', 'شهور', 'سنوات', 'مقاس حر'];

/** Three cells to a row for long labels; else five on iOS and four on Android. */
export function sizeCellWidth(labels: readonly string[], screenWidth: number, isIOS: boolean): number {
  if (labels.some((label) => longLabels.some((part) => label.includes(part))))
    return Math.floor((screenWidth - 56) / 3);
  return Math.floor((isIOS ? screenWidth - 72 : screenWidth) / 5);
}
