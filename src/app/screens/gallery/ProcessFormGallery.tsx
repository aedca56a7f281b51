/*
 * Switches between two forms built from field descriptions: a request that moves between editing
 * and reading, and a research work. The parent owns the declared answers and the two flags that
 * choose the view. Submitting the request sends its values through declared and up to the parent,
 * which then shows them with FilledForm. Editing mounts the request again with those answers as
 * its form data.
 */
import { useEffect, useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { FilledForm } from '@/forms/quyTrinhDong/FilledForm';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import { declared } from '@/forms/quyTrinhDong/values';
import type { Declaration } from '@/network/records/processes';
import { HStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';

import { catalogues, requestFields, researchType } from './sampleRequest';

/** The forms that a server describes: a student's request, which can be read and changed again, and a research work. */
export default function ProcessFormGallery() {
  // The flags are independent, so a visit to the research form and back returns to the reading
  // view if the request had been declared.
  const [isResearch, setIsResearch] = useState(false);
  // The answers live here because Request unmounts while they are read. The empty object serves as
  // the form data until the first declaration.
  const [answers, setAnswers] = useState<Declaration>({});
  const [isRead, setIsRead] = useState(false);
  // The effect runs on mount, after the first render, so the forms are first drawn before the
  // sample catalogues are dispatched to the store.
  useEffect(() => dispatch(appActions.setdanhMucNCKH(catalogues)), []);

  return (
    <FormScroll>
      <HStack space={2} pb={4}>
        <Button flex={1} variant={isResearch ? 'outline' : 'solid'} onPress={() => setIsResearch(false)}>
          Đơn từ
        </Button>
        <Button flex={1} variant={isResearch ? 'solid' : 'outline'} onPress={() => setIsResearch(true)}>
          Nghiên cứu
        </Button>
      </HStack>
      {isResearch ? (
        <ResearchWork />
      ) : isRead ? (
        <Declared answers={answers} onEdit={() => setIsRead(false)} />
      ) : (
        <Request
          answers={answers}
          onDeclare={(next) => {
            // The answers are stored together with the change of view, so Declared has them from
            // its first render.
            setAnswers(next);
            setIsRead(true);
          }}
        />
      )}
    </FormScroll>
  );
}

const student = { hoTen: 'Nguyễn Văn An' };

function Request({ answers, onDeclare }: { answers: Declaration; onDeclare: (answers: Declaration) => void }) {
  const form = useFormState();
  // The collected values pass through declared with the same requestFields that FilledForm later
  // reads them by, so both sides must keep using one field list.
  const declare = form.submit((values) => onDeclare(declared(requestFields, values)));
  return (
    <QuyTrinhDong
      invisible
      control={form}
      formKhaiBao={requestFields}
      defaultValue={student}
      formData={answers}
      titleButton={translate('tavlo:Declare')}
      onPress={declare}
    />
  );
}

function Declared({ answers, onEdit }: { answers: Declaration; onEdit: () => void }) {
  return (
    <>
      <FilledForm fields={requestFields} values={answers} />
      <BaseButtonNB title={translate('tavlo:Edit')} onPress={onEdit} />
    </>
  );
}

/**
 * The fields and the type come from the same researchType object and need to stay a pair.
 * Submitting calls an empty callback, so the parent receives nothing and the view does not change.
 */
function ResearchWork() {
  const form = useFormState();
  return (
    <QuyTrinhDong
      control={form}
      formKhaiBao={researchType.cauHinhLoaiHinh}
      loaiHinh={researchType}
      titleButton={translate('tavlo:Save')}
      onPress={form.submit(() => {})}
    />
  );
}
