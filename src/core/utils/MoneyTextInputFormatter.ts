/** Keeps what is typed into an amount field a number with at most two decimals; hand it to the field's formatters. */
export class MoneyTextInputFormatter {
  static formatEditUpdate(this: void, text: string): string {
    const [amount = ''] = /^\d*(\.\d{0,2})?/.exec(text.replace(/[^0-9.]/g, '')) ?? [];
    return amount === '.' ? '0.' : amount;
  }
}
