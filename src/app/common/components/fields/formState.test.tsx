/*
 * Exercises FormState both directly and through drawn fields: the order of names, the moment
 * messages appear and what counts as typed. The drawn tests share a small `Field` that ties a text
 * box to a form by name and demands an answer, so typing runs through `set` to the fields that
 * follow the form. Messages wait for a first `submit` or `check`, so a test that expects one makes
 * that attempt first. `drawn` is shared and grows with each draw of a `Field`, so a test that
 * reads it must empty it beforehand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';

import { TabbarCustome } from '../tabs/TabbarCustome';
import { FormState, useField, useFormState, useFormValues } from './formState';

const drawn: string[] = [];

function Field({ form, name }: { form: FormState; name: string }) {
  const { value = '', error, onChange } = useField<string>(form, name, (held) => (held ? undefined : `${name}?`));
  drawn.push(name);
  return (
    <>
      <TextInput aria-label={name} value={value} onChangeText={onChange} />
      <Text>{error}</Text>
    </>
  );
}

const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
/**
 * Number-like names are in here on purpose: a plain object would move '1' and '2' to the front.
 */
const names = ['2', 'a.b', 'a', '1', 'x[0]'];
/**
 * Keyed by name, so a rerender with fewer names unmounts the others and ends their rules.
 */
const fieldsOf = (form: FormState, shown = names) => (
  <>
    {shown.map((name) => (
      <Field key={name} form={form} name={name} />
    ))}
  </>
);

it('keeps names whole and in the order of the screen', () => {
  const form = new FormState();
  render(fieldsOf(form));
  // Typed from last to first, so the order can only come from drawing, where each field enters its
  // name.
  for (const name of names.toReversed()) type(name, `of ${name}`);
  expect(form.entries()).toEqual(names.map((name) => [name, `of ${name}`]));
  expect(form.values()).toEqual(Object.fromEntries(form.entries()));
});

it('draws only the field that changes', () => {
  render(fieldsOf(new FormState()));
  // The first render has drawn all five fields; only draws after this point count.
  drawn.length = 0;
  type('a', 'x');
  expect(drawn).toEqual(['a']);
});

it('sends nothing until every field on the screen passes', () => {
  const form = new FormState({ kept: 'from the record' });
  const send = jest.fn();
  render(fieldsOf(form, ['a', 'b', 'c']));
  type('a', 'x');
  type('a', '');
  expect(screen.queryByText('a?')).toBeNull();

  act(form.submit(send));
  screen.getByText('a?');
  type('a', 'x');
  expect(screen.queryByText('a?')).toBeNull();

  // One that leaves the screen is no longer asked for, but what it holds stays until it is removed.
  type('c', 'y');
  screen.rerender(fieldsOf(form, ['a']));
  act(form.submit(send));
  // A single call also proves that the refused attempt above sent nothing.
  expect(send.mock.calls).toEqual([[{ kept: 'from the record', a: 'x', b: undefined, c: 'y' }]]);
  act(() => form.remove('c'));
  expect(form.values()).not.toHaveProperty('c');
});

it('takes a message back once the other field that its rule reads is put right', () => {
  const form = new FormState<{ start: number; end: number }>({ start: 5, end: 3 });
  form.bind('end', (end) => (Number(end) < form.get('start')! ? 'Phải sau lúc bắt đầu' : undefined));
  form.set('start', 4);
  // 3 is before 4, but nothing has been checked yet, so the failure stays silent.
  expect(form.errorOf('end')).toBeUndefined();
  form.check();
  expect(form.errorOf('end')).toBe('Phải sau lúc bắt đầu');
  // Only `start` is set, yet `end` is judged again because it has a message: 3 is no longer before
  // 1.
  form.set('start', 1);
  expect(form.errorOf('end')).toBeUndefined();
});

it('tells those who follow the whole form of every change', () => {
  const form = new FormState({ a: 1 });
  const Sum = () => <Text>{JSON.stringify(useFormValues(form))}</Text>;
  render(<Sum />);
  act(() => form.set('b', 2));
  expect(screen.getByText('{"a":1,"b":2}')).toBeTruthy();
  act(() => form.remove('a'));
  screen.getByText('{"b":2}');
});

it('takes what a field reports at its start, and what was taken back again, for nothing typed', () => {
  const form = new FormState({ minhChung: { files: [] } });
  form.set('minhChung', { files: [] });
  expect(form.hasTyped).toBe(false);
  form.set('minhChung', { files: ['don.pdf'] });
  expect(form.hasTyped).toBe(true);
  form.set('minhChung', { files: [] });
  expect(form.hasTyped).toBe(false);

  // A stored number is one again, not a text.
  const count = new FormState<{ so: string | number }>({ so: 12 });
  // '1' differs from the stored 12 and is kept as text; '12' matches it, so the number itself is
  // put back.
  for (const typed of ['1', '12']) count.set('so', typed);
  expect(count.get('so')).toBe(12);
});

it('names the first field that failed, so that a form over several tabs can open its tab', () => {
  const tabs = ['hoTen', 'soQuyetDinh', 'ngayKy'];
  function Tabs() {
    const form = useFormState({ hoTen: 'An' });
    const [tab, setTab] = useState(0);
    const save = form.submit(jest.fn(), (first) => setTab(tabs.indexOf(first)));
    const pages = tabs.map((name) => ({ title: `Trang ${name}`, page: <Field form={form} name={name} /> }));
    // With `lazy` off all three pages are built, which binds their rules. 'An' passes, so the
    // second name is the first to fail and its index 1 opens the tab.
    return (
      <>
        <TabbarCustome lazy={false} tabs={pages} index={tab} onIndexChange={setTab} />
        <Text onPress={save}>Lưu</Text>
      </>
    );
  }
  render(<Tabs />);
  const current = () => screen.getByRole('tab', { selected: true });
  expect(current()).toHaveTextContent('Trang hoTen');
  fireEvent.press(screen.getByText('Lưu'));
  expect(current()).toHaveTextContent('Trang soQuyetDinh');
});
